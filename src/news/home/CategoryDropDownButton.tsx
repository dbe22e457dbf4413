import picture from '../res/news_add_category_button.png';
import { texts } from '../texts';
import { BarEndButton } from './BarEndButton';

export interface CategoryDropDownButtonProps {
  /** The bar is higher where its tabs have menus. */
  isMultiSectionStyle: boolean;
  onPress: () => void;
}

/** Leads to where users choose the sections that they see. */
export function CategoryDropDownButton({ isMultiSectionStyle, onPress }: CategoryDropDownButtonProps) {
  return (
    <BarEndButton
      picture={picture}
      accessibilityLabel={texts.newsSection.categoryManage}
      top={isMultiSectionStyle ? 7 : undefined}
      onPress={onPress}
    />
  );
}
