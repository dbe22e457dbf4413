import { readTime } from '#/common/utils/readTime';
import { asText, asTextOrNumber, listOf, recordOf } from '#/host/json';
import type { ResourceItem, TimeStatus } from './records';

/** Times are text, or milliseconds, of which 0 are no time. */
function asTime(value: unknown): string | undefined {
  return typeof value === 'number' ? readTime(value)?.toISOString() : asText(value);
}

function asTimeStatus(value: unknown): TimeStatus | undefined {
  const status = Number(value);
  return status === 1 || status === 2 || status === 3 ? status : undefined;
}

const asFlag = (value: unknown) => (typeof value === 'boolean' ? value : asTextOrNumber(value));

const asResource = recordOf({
  unit_id: asText,
  resource_id: asText,
  type: asText,
  sub_type: asText,
  resource_type: asText,
  title: asText,
  cover_url: asText,
  description: asText,
  user_count: asTextOrNumber,
  extra: recordOf({
    experience_type: asTextOrNumber,
    period: asTextOrNumber,
    total_course_score: asTextOrNumber,
    pass_score: asTextOrNumber,
    require_course_count: asTextOrNumber,
    option_course_count: asTextOrNumber,
    unit_count: asTextOrNumber,
    total_score: asTextOrNumber,
    size: asTextOrNumber,
    download_url: asText,
    package_name: asText,
    business_type: asText,
    node_id: asText,
    start_year: asText,
    url: asText,
    code: asText,
    secret_key: asText,
    cover_url: asText,
    teachers: listOf(asText),
    mobile_url: asText,
  }),
  commodity: recordOf({
    display_amount: asText,
    list_amount: asText,
    display_original_amount: asText,
    is_vip: asFlag,
    is_free: asFlag,
  }),
  recommend_title: asText,
  recommend_sub_title: asText,
  cmp_url: asText,
  mobile_url: asText,
  override_tenant: recordOf({ override_tov_biz_type: asText, override_tov_tenant_id: asText }),
  time_status: asTimeStatus,
  start_time: asTime,
  enroll_start_time: asTime,
  end_time: asTime,
});

/**
 * Shapes what a service delivers as a resource. A banner names the resource that it points to in fields of its
 * own.
 */
export function readResource(value: unknown): ResourceItem {
  const { resource_id, ...item } = asResource(value) ?? {};
  return { ...item, unit_id: item.unit_id ?? resource_id, type: item.type ?? item.resource_type };
}
