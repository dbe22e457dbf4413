import { CustomNavBar } from '#/skin/CustomNavBar';

/** A title bar inside a page, below the header of the screen: it stands on the page's own background. */
export class RNCustomBar extends CustomNavBar {
  protected override readonly top = 0;

  override renderBackImg() {
    return null;
  }
}
