import { readTime } from '#/common/utils/readTime';
import { asText, asTextOrNumber, listOf, recordOf } from '#/host/json';

/*
 * The two forms of a learning resource: as the services deliver it, and as the card engine prepares it for a
 * card. Any field may be absent.
 */

/** 1 not begun, 2 in progress, 3 over. */
export type TimeStatus = 1 | 2 | 3;

function asTimeStatus(value: unknown): TimeStatus | undefined {
  const status = Number(value);
  return status === 1 || status === 2 || status === 3 ? status : undefined;
}

/** Times are text, or milliseconds, of which 0 are no time. As text, few digits are a year. */
function asTime(value: unknown): string | undefined {
  const isInMilliseconds = typeof value === 'number' || /^(0|\d{10,})$/.test(String(value));
  return isInMilliseconds ? readTime(Number(value))?.toISOString() : asText(value);
}

const asFlag = (value: unknown) => (typeof value === 'boolean' ? value : asTextOrNumber(value));

/** What only some types of resources have. */
const readExtra = recordOf({
  /** 1 where the resource can be tried free. */
  experience_type: asTextOrNumber,
  /** Hours of study. */
  period: asTextOrNumber,
  total_course_score: asTextOrNumber,
  pass_score: asTextOrNumber,
  require_course_count: asTextOrNumber,
  option_course_count: asTextOrNumber,
  /** Courses that a lecturer gives. */
  unit_count: asTextOrNumber,
  /** Rating of an app, 0 to 5. */
  total_score: asTextOrNumber,
  /** Bytes of an app package. */
  size: asTextOrNumber,
  /** That of an "app" only tells where the package is. */
  download_url: asText,
  package_name: asText,
  business_type: asText,
  node_id: asText,
  start_year: asText,
  url: asText,
  /** What kind of material it is. */
  code: asText,
  secret_key: asText,
  /** Show windows take this picture before the resource's own. */
  cover_url: asText,
  teachers: listOf(asText),
  /** The page of something that is only announced yet. */
  mobile_url: asText,
});

const readCommodity = recordOf({
  /** The price, as the server writes it. */
  display_amount: asText,
  /** The price without a discount. */
  display_original_amount: asText,
  is_vip: asFlag,
  is_free: asFlag,
});

/** The tenant in whose context a resource opens; in force when it names a business type. */
const readTenant = recordOf({ override_tov_biz_type: asText, override_tov_tenant_id: asText });

const readFields = recordOf({
  unit_id: asText,
  /** Banners name the resource that they point to by this and by `resource_type`. */
  resource_id: asText,
  type: asText,
  sub_type: asText,
  /** The kind that show windows tag it with. It need not be the `type`. */
  resource_type: asText,
  title: asText,
  cover_url: asText,
  description: asText,
  user_count: asTextOrNumber,
  extra: readExtra,
  commodity: readCommodity,
  recommend_title: asText,
  recommend_sub_title: asText,
  /** The page of a recommendation. */
  cmp_url: asText,
  /** The page of a material. */
  mobile_url: asText,
  override_tenant: readTenant,
  time_status: asTimeStatus,
  start_time: asTime,
  /** Counts in announcements where there is no `start_time`. */
  enroll_start_time: asTime,
  end_time: asTime,
});

/** Shapes what a service delivers as a resource. */
export function readResource(value: unknown) {
  const { resource_id, ...item } = readFields(value) ?? {};
  return { ...item, unit_id: item.unit_id ?? resource_id, type: item.type ?? item.resource_type };
}

export type ResourceItem = Partial<ReturnType<typeof readResource>>;
export type ResourceExtra = NonNullable<ResourceItem['extra']>;
export type Commodity = NonNullable<ResourceItem['commodity']>;
export type OverrideTenant = NonNullable<ResourceItem['override_tenant']>;

export type CardTemplateId =
  'TempB' | 'TempC' | 'TempD' | 'TempE' | 'TempBx' | 'TempCx' | 'TempDx' | 'TempEx';

/** Which words and pictures a card shows, and what a tap opens. What a label means depends on the template. */
export interface CardTempItem {
  temp?: CardTemplateId;
  unitId?: string;
  resType?: string;
  /** The same as `resType`. */
  type?: string;
  label01?: string;
  label02?: string;
  label03?: string;
  label04?: string;
  label05?: string;
  label06?: string;
  label07?: string;
  label08?: string;
  label09?: string;
  label10?: string;
  label11?: string;
  label12?: string;
  label13?: string;
  label14?: string;
  label15?: string;
  label16?: string;
  label17?: string;
  /** An address, or a packaged picture. */
  image01?: string | number;
  image02?: string;
  image03?: string;
  image04?: string;
  /** The page to open, ready as it stands. */
  mobileUrl?: string;
  /** The page for phones, where it is another one. */
  mobileUrl2?: string;
  object?: ResourceItem;
  time_status?: TimeStatus;
  start_time?: string;
  end_time?: string;
}
