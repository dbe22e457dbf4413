import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import { htmlRuns, type Run } from '#/common/views/widget/htmlRuns';
import { RunsText } from '#/common/views/widget/RunsText';
import { goPage } from '#/host/kitestack';
import { isSmiley, type Attached } from '../addresses';
import { IMGSMessageType, type IMGSMessage } from '../records';
import { oncePer } from '../oncePer';
import type { BodyProps } from './BodyProps';
import { displaySize } from './displaySize';
import { IMGSImageView } from './IMGSImageView';
import { MessagePicture } from './MessagePicture';

const SMILEY = FontSize.enlarged(18);
/** So many signs of a message are drawn. One that is much longer would hold up the page for the whole group. */
const MOST_SIGNS = 20_000;

/** The text of a message. A rich one has smileys among its words, and pictures between its lines. */
export function RichText({ message, whileBusy }: BodyProps) {
  const window = useWindowDimensions();
  if (message.type !== IMGSMessageType.rich)
    return <QZText style={styles.text}>{cut(message.content, MOST_SIGNS)}</QZText>;
  return (
    <View style={styles.parts}>
      {partsOf(message).map(({ runs, picture, link }, index) => (
        <Fragment key={index}>
          <RunsText runs={runs} openLink={goPage} renderPicture={renderSmiley} style={styles.text} />
          {picture ? (
            <MessagePicture
              picture={picture}
              size={sizeIn(window.width, picture)}
              link={link}
              whileBusy={whileBusy}
            />
          ) : null}
        </Fragment>
      ))}
    </View>
  );
}

/** Never cuts between the two halves of a sign. */
const cut = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '')}…` : text;

interface Part {
  runs: readonly Run[];
  /** Stands below the words, and may lead somewhere. */
  picture?: Attached;
  link?: string;
}

const partsOf = oncePer(({ content }: IMGSMessage): readonly Part[] => {
  const parts: Part[] = [];
  let runs: Run[] = [];
  let room = MOST_SIGNS;
  // Like all that the chat writes in XML, the text may stand below a line that names its type.
  for (const run of htmlRuns(content.replace(/^Content-Type:.*[\r\n]+/, ''), { pictures: true })) {
    if (room < 0) break;
    const text = cut(run.text, room);
    room -= run.text.length;
    if (run.picture && !isSmiley(run.picture)) {
      parts.push({ runs: lineOf(runs), picture: run.picture, link: run.link });
      runs = [];
    } else runs.push({ ...run, text });
  }
  return [...parts, { runs }];
});

/** The words above a picture, without the blank or break at their end: the picture begins a line anyway. */
const lineOf = (runs: readonly Run[]) =>
  runs
    .map((run) => (run === runs.at(-1) ? { ...run, text: run.text.replace(/[ \n]$/, '') } : run))
    .filter(({ text, picture }) => text || picture);

const renderSmiley = (picture: Attached) => (
  <IMGSImageView picture={picture} imageSize={80} style={styles.smiley} />
);

/** As large as it is, where there is room. */
function sizeIn(windowWidth: number, picture: Attached) {
  const { width, height } = displaySize(picture, windowWidth);
  const scale = Math.min(1, Number(picture.width) / width || 1);
  return { width: width * scale, height: height * scale };
}

const styles = StyleSheet.create({
  parts: { alignItems: 'flex-start', rowGap: 8 },
  text: { fontSize: FontSize.CHARACTER14, lineHeight: 21 },
  // Words reach below the line that it stands on.
  smiley: { width: SMILEY, height: SMILEY, transform: [{ translateY: 3 }] },
});
