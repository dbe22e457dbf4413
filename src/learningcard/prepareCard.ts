import { firstCount, peopleText, secondCount, sizeText } from './counters';
import { readResource, type CardTempItem, type Commodity, type ResourceItem } from './records';
import { preparedAddress } from './resourceAddress';
import { FAMILY, isResourceType, type Family } from './resourceTypes';
import { Lang } from './texts';
import { timeTexts } from './timeTexts';

const SECOND_TAG_COLOR = 'tag_color_2';

const TAGS: ReadonlyMap<string, string> = new Map(Object.entries(Lang.tags));

/**
 * The card engine: it puts the texts, pictures and pages of a resource, as a service tells it, into the record that a
 * card draws as it stands. Whatever comes in gives a card.
 */
export function prepareCard(raw: unknown): CardTempItem {
  const item = readResource(raw);
  const { status, shortTime } = timeTexts(item);
  const timeLine = { label11: status, label12: shortTime };
  const card: CardTempItem = {
    unitId: item.unit_id,
    resType: item.type,
    type: item.type,
    label01: item.title || item.recommend_title,
    label02: item.description || item.recommend_sub_title,
    label10: TAGS.get(item.extra?.business_type ?? ''),
    image01: item.cover_url,
    mobileUrl: preparedAddress(item),
    time_status: item.time_status,
    start_time: item.start_time,
    end_time: item.end_time,
  };
  const family = isResourceType(item.type) ? FAMILY[item.type] : 'other';
  switch (family) {
    case 'exam':
      return { ...card, ...examLabels(item) };
    case 'app':
      return { ...card, ...appLabels(item) };
    case 'community':
    case 'questionnaire':
      return {
        ...card,
        ...timeLine,
        temp: 'TempE',
        label03: peopleText(item.user_count) || undefined,
        image02: 'icon_user',
      };
    default:
      return { ...card, ...timeLine, ...courseLabels(family, item) };
  }
}

function courseLabels(family: Family, item: ResourceItem): CardTempItem {
  const [first, second] = [firstCount(family, item), secondCount(family, item)];
  const { price, free, sign, amount } = money(item.commodity);
  return {
    temp: 'TempB',
    label03: first?.text,
    label04: second?.text || undefined,
    label05: price,
    label06: Number(item.commodity?.is_vip) === 1 ? Lang.vipDiscount : undefined,
    label07: Number(item.extra?.experience_type) === 1 ? Lang.experience : undefined,
    label08: free,
    label13: sign,
    label14: amount,
    label15: item.extra?.business_type?.startsWith('offline') ? SECOND_TAG_COLOR : undefined,
    label16: first?.text,
    label17: item.commodity?.display_original_amount,
    image02: first?.icon,
    image03: second?.icon,
    image04: family === 'lecturer' ? 'icon_bg_user' : 'icon_bg_book',
  };
}

/**
 * Exams tell their time and state in texts of their own, so they leave out the time line. Their rows take `image02`
 * for the address of a picture, so they get none.
 */
function examLabels(item: ResourceItem): CardTempItem {
  const { status, time } = timeTexts(item);
  const { price, free, sign, amount } = money(item.commodity);
  return {
    temp: 'TempC',
    label02: time,
    label03: peopleText(item.user_count) || undefined,
    label04: status,
    label05: item.type === 'periodic_exam' ? Lang.period : undefined,
    label06: price,
    label09: free,
    label13: sign,
    label14: amount,
    image04: 'icon_bg_file',
    object: item,
  };
}

function appLabels({ extra = {} }: ResourceItem): CardTempItem {
  return {
    temp: 'TempD',
    label03: extra.total_score === undefined ? undefined : String(extra.total_score),
    label04: sizeText(extra.size),
    label06: extra.download_url,
    label07: extra.package_name,
  };
}

/** As text these are true. */
const NO: readonly unknown[] = ['0', 'false'];

/** A price that begins with its currency also comes in two parts. */
function money({ display_amount = '', is_free }: Commodity = {}) {
  if (is_free && !NO.includes(is_free)) return { free: Lang.free };
  const price = String(display_amount);
  const [, sign, amount] = /^(\D+)(\d.*)$/.exec(price) ?? [];
  return { price, sign, amount };
}
