import pickBy from 'lodash/pickBy';
import { addQuery } from '#/common/utils/requestPath';
import { tryTo } from '#/host/hostAnswer';
import { goPage } from '#/host/kitestack';
import { nativeModule } from '#/host/nativeModules';
import { isIOS } from '#/host/platform';
import { CmpConfigKey, isOn } from '../constants/CmpConfigKey';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import type { Scope } from '../records';
import { useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { HeaderButton } from './HeaderButton';

export interface SearchMenuProps extends Scope {
  bizContextId?: string;
  /** An expression of the search service. */
  filter?: string;
}

/** Opens the host's search for news, where that is configured. */
export function SearchMenu(props: SearchMenuProps) {
  const ifShow = useNewsSelector(({ config }) => isOn(config.properties?.[CmpConfigKey.SEARCH_ACCESS]));
  if (!ifShow) return null;
  return (
    <HeaderButton
      picture="general_top_icon_search_normal.png"
      accessibilityLabel={texts.accessible.searchItem}
      onPress={() => search(props)}
    />
  );
}

/** Android hosts may have a search of their own. */
function search({ bizContextId, scopeId, scopeType, filter }: SearchMenuProps) {
  const ownSearch = isIOS() ? undefined : nativeModule('RNNewsSearchModule');
  if (ownSearch) {
    tryTo('search', () => ownSearch.startSearchActivity(bizContextId, filter, scopeType, scopeId));
    return;
  }
  const wanted = pickBy({ bizContextId, scopeId, scopeType, filter });
  goPage(addQuery(`cmp://${COMPONENT_ID}/searchView`, wanted));
}
