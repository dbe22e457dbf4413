import { memo, useState } from 'react';
import { ScrollView, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import { ItemsView } from './ItemsView';
import bannerPicture from './res/bg_banner.png';
import { TitleRow } from './TitleRow';
import type { BannerBox, CategoryDetail, CategoryRecord, DetailProps } from './types';

export interface RightPanelProps extends DetailProps {
  category: CategoryRecord;
  style?: StyleProp<ViewStyle>;
}

/** The details of a category: banner, title and items, scrolling as one. */
export const RightPanel = memo(function RightPanel(props: RightPanelProps) {
  const { category, style, itemMode, onTitlePress, onItemPress, renderTitle, renderItem } = props;
  const [width, setWidth] = useState(0);
  const { name, detail } = category;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={style}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {detail && width > 0 ? (
        <>
          <Banner {...props} detail={detail} width={width} />
          <TitleRow
            title={detail.title}
            page={detail.page}
            renderTitle={renderTitle}
            onPress={() => onTitlePress?.(detail, category)}
          />
        </>
      ) : null}
      <ItemsView
        key={name}
        category={category}
        items={detail?.items}
        itemMode={itemMode}
        onItemPress={onItemPress}
        renderItem={renderItem}
      />
    </ScrollView>
  );
});

interface BannerProps extends DetailProps {
  category: CategoryRecord;
  detail: CategoryDetail;
  width: number;
}

function Banner({ category, detail, width, showBanner = true, onBannerPress, renderBanner }: BannerProps) {
  const { banner } = detail;
  if (!banner || !showBanner) return null;
  const box: BannerBox = {
    width: width - 20,
    height: ((width - 20) / 16) * 9,
    marginLeft: 10,
    marginRight: 10,
    marginTop: 14,
  };
  const own = renderBanner?.(banner, box);
  if (own) return own;
  if (typeof banner === 'object') return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={detail.title || category.name}
      onPress={() => onBannerPress?.(detail, category)}
    >
      <Image style={box} source={pictureOf(banner)} defaultSource={bannerPicture} resizeMode="cover" />
    </TouchableOpacity>
  );
}
