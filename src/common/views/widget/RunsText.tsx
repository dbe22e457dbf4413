import type { ReactNode } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { Run } from './htmlRuns';

export interface RunsTextProps extends Omit<TextProps, 'children'> {
  runs: readonly Run[];
  /** Draws a picture that stands among the words. */
  renderPicture?: (picture: NonNullable<Run['picture']>) => ReactNode;
  /** Without it links are words like others. */
  openLink?: (address: string) => void;
}

/** The runs of a marked up text as one text. */
export function RunsText({ runs, renderPicture, openLink, ...props }: RunsTextProps) {
  if (runs.length === 0) return null;
  return (
    <QZText {...props}>
      {runs.map(({ text, tags, link, picture }, index) => {
        const open = link && openLink ? () => openLink(link) : undefined;
        return (
          <QZText
            key={index}
            accessibilityRole={open && 'link'}
            style={[tags.map((tag) => styles[tag]), open && styles.link]}
            onPress={open}
          >
            {picture ? (
              <>
                {renderPicture?.(picture)}
                {text}
              </>
            ) : (
              text
            )}
          </QZText>
        );
      })}
    </QZText>
  );
}

const styles = StyleSheet.create({
  h1: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  h2: { color: StaticColor.COLOR4, fontSize: 13 },
  h3: { color: StaticColor.COLOR1, fontSize: FontSize.CHARACTER6 },
  strong: { color: StaticColor.COLOR14 },
  b: { fontWeight: 'bold' },
  link: { color: StaticColor.COLOR3 },
});
