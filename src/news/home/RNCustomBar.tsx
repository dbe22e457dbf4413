import { CustomNavBar } from '#/skin/CustomNavBar';

/** A title bar inside a page: below the screen's own header, and as plain as the page. */
export class RNCustomBar extends CustomNavBar {
  protected override readonly top = 0;

  override renderBackImg() {
    return null;
  }

  override renderLeft() {
    return null;
  }
}
