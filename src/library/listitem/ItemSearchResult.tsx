import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Avatar } from '#/common/views/widget/image/Avatar';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import searchIcon from './res/ic_search_more.png';
import {
  Line,
  PictureEntry,
  RightArrow,
  SectionHeader,
  Subtitle,
  TitleLine,
  type RowProps,
  type SectionHeaderProps,
} from './rowParts';

export interface ItemSearchResultProps extends RowProps<ItemSearchResultProps>, SectionHeaderProps {
  avatar?: Picture;
  defaultSource?: Picture;
  title?: string;
  /** Follows the title on its line. Where both do not fit, the title is cut. */
  firstSubtitle?: string;
  secondSubtitle?: string;
  /** The row closes its section with a footer that offers further results. */
  showSearchMore?: boolean;
  searchMoreText?: string;
  onSearchMoreClick?: () => void;
}

/** One found entry, with the header and the footer of its section where it stands first or last. */
export function ItemSearchResult(props: ItemSearchResultProps) {
  const { showHeader, header, avatar, defaultSource, title, firstSubtitle, secondSubtitle } = props;
  return (
    <View>
      <SectionHeader showHeader={showHeader} header={header} />
      <PictureEntry
        row={props}
        longLine
        picture={<Avatar size={50} source={avatar} defaultSource={defaultSource} />}
      >
        <TitleLine keepSubtitle title={title} subtitle={firstSubtitle} />
        {secondSubtitle ? <Subtitle>{secondSubtitle}</Subtitle> : null}
      </PictureEntry>
      {props.showSearchMore ? <MoreResults {...props} /> : null}
    </View>
  );
}

function MoreResults({ searchMoreText, onSearchMoreClick }: ItemSearchResultProps) {
  const footer = (
    <View style={styles.footer}>
      <View style={styles.more}>
        <Image source={searchIcon} style={styles.searchIcon} />
        <View style={styles.moreTextPlace}>
          <QZText style={styles.moreText}>{searchMoreText}</QZText>
        </View>
        <RightArrow />
      </View>
      <Line style={styles.footerLine} />
    </View>
  );
  if (!onSearchMoreClick) return footer;
  return (
    <TouchableHighlight underlayColor={StaticColor.COLOR8} onPress={() => onSearchMoreClick()}>
      {footer}
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  footer: { height: 44, backgroundColor: StaticColor.COLOR7 },
  footerLine: { backgroundColor: StaticColor.COLOR9 },
  more: { flex: 1, flexDirection: 'row', alignItems: 'center', marginHorizontal: 10 },
  searchIcon: { width: 14, height: 14 },
  moreTextPlace: { flex: 1, marginStart: 10 },
  moreText: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
});
