import picture from '../res/nav_more_category.png';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { changeImageTabState } from '../store/tabActions';
import { texts } from '../texts';
import { HeaderButton } from '../views/HeaderButton';
import { showsCovers } from './homeLayout';

/** Opens the covers of a home's sections. */
export function NavMoreMenu({ index }: { index: number }) {
  const dispatch = useNewsDispatch();
  const home = useNewsSelector(({ sectionList }) => sectionList[index]);
  if (!home || !showsCovers(home) || home.sectionsAllList.length < 2) return null;
  const { categoryItem, categoryItemClose } = texts.accessible;
  return (
    <HeaderButton
      picture={picture}
      accessibilityLabel={home.showImageTab ? categoryItemClose : categoryItem}
      onPress={() => dispatch(changeImageTabState(index))}
    />
  );
}
