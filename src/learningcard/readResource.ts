import { isRecord } from '#/host/json';
import type { Commodity, OverrideTenant, ResourceExtra, ResourceItem, TimeStatus } from './records';

/**
 * Shapes what a service delivers as a resource. A banner names the resource that it points to in fields of its
 * own.
 */
export function readResource(value: unknown): ResourceItem {
  const raw = isRecord(value) ? value : {};
  return {
    unit_id: text(raw.unit_id) ?? text(raw.resource_id),
    type: text(raw.type) ?? text(raw.resource_type),
    sub_type: text(raw.sub_type),
    resource_type: text(raw.resource_type),
    title: text(raw.title),
    cover_url: text(raw.cover_url),
    description: text(raw.description),
    user_count: amount(raw.user_count),
    extra: isRecord(raw.extra) ? readExtra(raw.extra) : undefined,
    commodity: isRecord(raw.commodity) ? readCommodity(raw.commodity) : undefined,
    recommend_title: text(raw.recommend_title),
    recommend_sub_title: text(raw.recommend_sub_title),
    cmp_url: text(raw.cmp_url),
    mobile_url: text(raw.mobile_url),
    override_tenant: isRecord(raw.override_tenant) ? readTenant(raw.override_tenant) : undefined,
    time_status: timeStatus(raw.time_status),
    start_time: text(raw.start_time),
    enroll_start_time: text(raw.enroll_start_time),
    end_time: text(raw.end_time),
  };
}

function readExtra(raw: Record<string, unknown>): ResourceExtra {
  return {
    experience_type: amount(raw.experience_type),
    period: amount(raw.period),
    total_course_score: amount(raw.total_course_score),
    pass_score: amount(raw.pass_score),
    require_course_count: amount(raw.require_course_count),
    option_course_count: amount(raw.option_course_count),
    unit_count: amount(raw.unit_count),
    total_score: amount(raw.total_score),
    size: amount(raw.size),
    download_url: text(raw.download_url),
    package_name: text(raw.package_name),
    business_type: text(raw.business_type),
    node_id: text(raw.node_id),
    start_year: text(raw.start_year),
    url: text(raw.url),
    code: text(raw.code),
    secret_key: text(raw.secret_key),
    cover_url: text(raw.cover_url),
    teachers: Array.isArray(raw.teachers) ? raw.teachers.flatMap((name) => text(name) ?? []) : undefined,
    mobile_url: text(raw.mobile_url),
  };
}

function readCommodity(raw: Record<string, unknown>): Commodity {
  return {
    display_amount: text(raw.display_amount),
    list_amount: text(raw.list_amount),
    display_original_amount: text(raw.display_original_amount),
    is_vip: flag(raw.is_vip),
    is_free: flag(raw.is_free),
  };
}

function readTenant(raw: Record<string, unknown>): OverrideTenant {
  return {
    override_tov_biz_type: text(raw.override_tov_biz_type),
    override_tov_tenant_id: text(raw.override_tov_tenant_id),
  };
}

function text(value: unknown): string | undefined {
  const number = typeof value === 'number' && Number.isFinite(value);
  return typeof value === 'string' || number ? String(value) : undefined;
}

function amount(value: unknown): number | string | undefined {
  return typeof value === 'number' ? value : text(value);
}

function flag(value: unknown): boolean | number | string | undefined {
  return typeof value === 'boolean' ? value : amount(value);
}

function timeStatus(value: unknown): TimeStatus | undefined {
  const status = Number(value);
  return status === 1 || status === 2 || status === 3 ? status : undefined;
}
