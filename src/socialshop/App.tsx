import { pageUri } from '#/host/pageUri';
import type { ScreenProps } from '#/navigator/types';
import { CommonTitle } from '#/skin/CommonTitle';
import { ShopMainPage } from './ShopMainPage';
import { texts } from './texts';

/** The component's screen: the shop's start page with a bar that leads out of it. */
export function App({ navigation }: ScreenProps) {
  return (
    <ShopMainPage
      headerProps={{
        title: <CommonTitle title={texts.SocialShopMainPage.title} />,
        isStackTop: Boolean(pageUri()._jol_top_page),
        onTapLeft: navigation.goBack,
      }}
    />
  );
}
