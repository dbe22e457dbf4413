import { memo } from 'react';
import { replacing } from '#/common/utils/secondTap';
import { backPicture } from '#/common/views/widget/backPicture';
import { Toolbar } from '#/common/views/widget/Toolbar';
import cardsPicture from '../res/style_cards.png';
import rowsPicture from '../res/style_rows.png';
import { LangComponent } from '../texts';

/** The column counts of the two styles: rows, and cards side by side. */
export const STYLE_ROW = 1;
export const STYLE_CARD = 2;

export interface HeaderProps {
  title: string;
  numColumns: number;
  /** Without it there is nothing to switch. */
  onSwitchStyle?: (numColumns: number) => void;
}

/** The bar of all rank pages: the way back, the title, and the switch between rows and cards. */
export const Header = memo(function Header({ title, numColumns, onSwitchStyle }: HeaderProps) {
  const other =
    numColumns === STYLE_ROW
      ? { title: LangComponent.cardStyle, icon: cardsPicture, extra: STYLE_CARD }
      : { title: LangComponent.listStyle, icon: rowsPicture, extra: STYLE_ROW };
  return (
    <Toolbar
      navIcon={backPicture()}
      title={title}
      titleAlign="center"
      actions={onSwitchStyle ? [{ ...other, show: 'always' }] : null}
      onActionSelected={replacing(() => onSwitchStyle?.(other.extra))}
    />
  );
});
