import { Component } from 'react';
import mapValues from 'lodash/mapValues';
import { DebugLog } from '#/common/utils/DebugLog';
import { fastCick } from './fastCick';
import { goResourcePageNewCard } from './goResourcePageNewCard';
import type { CardProps } from './new/CardProps';
import type { Look } from './new/looks';
import * as templates from './new/templates';
import type { CardTemplateId, ResourceItem } from './records';
import { redrawOn } from './redrawOn';
import { BUSINESSTYPE_UPPORT_UNIT_TYPE, QZR_MATERIAL_UPPORT_UNIT_TYPE, ResourceType } from './resourceTypes';

/** The prepared record, and what its page adds. */
export interface ElLearningCardNewProps extends CardProps, Omit<ResourceItem, keyof CardProps> {
  isXUi?: boolean;
  isTocUi?: boolean;
  time?: string;
  status?: string;
  channelTitle?: string;
  secretKey?: string;
  communityId?: string;
  /** The page's busy gate: it opens the address when that may be. */
  doElLimitFun?: (address: string) => void;
  /** Takes the tap in place of the card. */
  intent?: () => void;
}

/** Which kind of card a template is. A small x at its end asks for the X look on every page. */
const KINDS = {
  TempB: 'B',
  TempC: 'C',
  TempD: 'D',
  TempE: 'E',
  TempBx: 'B',
  TempCx: 'C',
  TempDx: 'D',
  TempEx: 'E',
} as const satisfies Record<CardTemplateId, string>;

const PREFIXES = { base: '', toc: 'T', v: 'V', x: 'X' } as const satisfies Record<Look, string>;

const mustRedraw = redrawOn<ElLearningCardNewProps>(
  'unitId',
  'image01',
  'image02',
  'image03',
  'label01',
  'label02',
  'label03',
  'label04',
  'label05',
  'label06',
  'label07',
  'label08',
  'label09',
  'label10',
  'label11',
  'label12',
  'label13',
  'label14',
  'label15',
  'label16',
  'label17',
  'mobileUrl',
  'temp',
);

/** The card of a resource in a channel's list: draws its prepared record, and opens its page. */
class LearningCard extends Component<ElLearningCardNewProps> {
  override shouldComponentUpdate(next: ElLearningCardNewProps) {
    return mustRedraw(this.props, next);
  }

  override render() {
    const { temp, timeMainColor = '#3476f6' } = this.props;
    const kind = temp && KINDS[temp];
    if (!kind) DebugLog.log('No such card template:', temp);
    const Template = templates[`${PREFIXES[this.look()]}ElCardTemp${kind || 'B'}New`];
    return <Template {...this.props} timeMainColor={timeMainColor} intent={this._goPageDelegate} />;
  }

  private look(): Look {
    const { isXUi, isNewUi, isTocUi, temp } = this.props;
    if (isXUi || temp?.endsWith('x')) return 'x';
    if (isNewUi) return 'v';
    return isTocUi ? 'toc' : 'base';
  }

  /** Reads the properties when the tap comes: a card that was not drawn again still opens its newest page. */
  _goPageDelegate = () => {
    if (this.props.intent) return this.props.intent();
    if (fastCick()) return;
    const { isPad, mobileUrl, mobileUrl2, unitId, label01, doElLimitFun, channelTitle } = this.props;
    const address = isPad ? mobileUrl : mobileUrl2 || mobileUrl;
    goResourcePageNewCard(address, 'from_card', unitId, label01, doElLimitFun, '', channelTitle);
  };
}

export const ElLearningCardNew = Object.assign(LearningCard, ResourceType, {
  ...mapValues(KINDS, (_kind, id) => id),
  SUPPORT_TEMP_TYPE: Object.keys(KINDS),
  BUSINESSTYPE_UPPORT_UNIT_TYPE,
  QZR_MATERIAL_UPPORT_UNIT_TYPE,
});
