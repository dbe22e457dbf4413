import { Component } from 'react';
import { DebugLog } from '#/common/utils/DebugLog';
import { ClassicCard, type ListedResource } from './classic/ClassicCard';
import { fastCick } from './fastCick';
import { goResourcePage } from './goResourcePage';
import type { ResourceItem } from './records';
import { redrawOn } from './redrawOn';
import {
  BUSINESSTYPE_UPPORT_UNIT_TYPE,
  FAMILY,
  isResourceType,
  QZR_MATERIAL_UPPORT_UNIT_TYPE,
  ResourceType,
  SUPPORT_UNIT_TYPE,
  type Family,
} from './resourceTypes';

export interface ElLearningCardProps extends ListedResource {
  secretKey?: string;
  communityId?: string;
  /** Takes the tap in place of the card. */
  intent?: () => void;
}

const mustRedraw = redrawOn<ElLearningCardProps>('recommend_title', 'recommend_sub_title');

/** The classic card of a resource, drawn straight from its record. */
class LearningCard extends Component<ElLearningCardProps> {
  override shouldComponentUpdate(next: ElLearningCardProps) {
    return mustRedraw(this.props, next);
  }

  override render() {
    const { intent = this._goPageDelegate, ...item } = this.props;
    const family = supportedFamily(item);
    // Without its properties, which hold a key.
    if (!family) DebugLog.log('unknown card type', item.type, item.unit_id);
    if (!family || family === 'other') {
      return <ClassicCard family="other" item={item} intent={this._goPageDelegate} />;
    }
    return <ClassicCard family={family} item={item} intent={intent} />;
  }

  /** Reads the properties when the tap comes: a card that was not drawn again still opens its newest page. */
  _goPageDelegate = () => {
    if (fastCick()) return;
    const { unit_id, type, secretKey, communityId } = this.props;
    goResourcePage(unit_id, type, this.props, secretKey, communityId, 'from_card');
  };
}

function supportedFamily({ type, extra }: ResourceItem): Family | undefined {
  if (!isResourceType(type) || !SUPPORT_UNIT_TYPE.includes(type)) return undefined;
  const business = type === ResourceType.OPEN_COURSE2 && extra?.business_type;
  return business && !BUSINESSTYPE_UPPORT_UNIT_TYPE.includes(business) ? undefined : FAMILY[type];
}

export const ElLearningCard = Object.assign(LearningCard, ResourceType, {
  SUPPORT_UNIT_TYPE,
  BUSINESSTYPE_UPPORT_UNIT_TYPE,
  QZR_MATERIAL_UPPORT_UNIT_TYPE,
});
