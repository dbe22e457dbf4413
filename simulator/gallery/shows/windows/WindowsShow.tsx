import { useWindowDimensions } from 'react-native';
import { tabColorStyle } from '#/channel/constants/tabColorStyle';
import { readResource } from '#/learningcard/records';
import type { ScreenClass } from '#/navigator/types';
import type { ElGallery } from '#/showwindow/ElGallery';
import { PREVIEW_ITEMS, WINDOW_ITEMS } from '../../../../service/samples/windowItems';
import { Kind, ShowPage } from '../../ShowPage';

const ITEMS = WINDOW_ITEMS.map(readResource);
const PREVIEWS = PREVIEW_ITEMS.map(readResource);

const TABLET = 600;

/** A screen with every kind of item in every arrangement of a show window. */
export function windowsShow(title: string, Gallery: typeof ElGallery, isNewUi: boolean): ScreenClass {
  function WindowsShow() {
    const { width, height } = useWindowDimensions();
    const look = { isNewUi, isPad: Math.min(width, height) >= TABLET, swith: width, tabColor: tabColorStyle };
    return (
      <ShowPage>
        {(tell) => {
          const window = { ...look, itemClick: tell('itemClick'), moreClick: tell('moreClick') };
          const grid = { ...window, displayType: 'vertical' } as const;
          return (
            <>
              <Kind name="横排">
                <Gallery
                  {...window}
                  title="编辑推荐"
                  items={ITEMS}
                  displayNum={20}
                  sectionItemType={12}
                  showMore
                />
              </Kind>
              <Kind name="两列">
                <Gallery {...grid} title="猜你喜欢" items={ITEMS} rowNum={6} columnNum={2} showMore />
              </Kind>
              <Kind name="三列，没有标题">
                <Gallery {...grid} title="" items={ITEMS} rowNum={1} columnNum={3} />
              </Kind>
              <Kind name="一列">
                <Gallery {...grid} title="本周精选" items={ITEMS} rowNum={20} columnNum={1} />
              </Kind>
              <Kind name="预告">
                <Gallery {...window} title="直播预告" items={PREVIEWS} displayNum={3} isPreview showMore />
                <Gallery {...grid} title="近期开课" items={PREVIEWS} rowNum={3} columnNum={1} isPreview />
              </Kind>
              <Kind name="只有一项，没有标题">
                <Gallery {...window} title="" items={ITEMS} displayNum={1} showMore />
              </Kind>
            </>
          );
        }}
      </ShowPage>
    );
  }
  return Object.assign(WindowsShow, { screenName: title, qzNavigationOptions: { title } });
}
