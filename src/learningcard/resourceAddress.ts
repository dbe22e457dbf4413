import { encodeAddress, encodeText, encodeValue } from '#/common/utils/encode';
import type { OverrideTenant, ResourceItem } from './records';
import { isResourceType, QZR_MATERIAL_UPPORT_UNIT_TYPE, type ResourceType } from './resourceTypes';

/* Which page shows a resource, and how its address is written. */

type Write = (text: string) => string;

/** A page whose address is still to be written: `value` writes what it inserts, `address` what came whole. */
type Target = (value: Write, address: Write) => string;
type TargetOf = (id: string | undefined, item: ResourceItem) => Target | undefined;

const asIs: Write = (text) => text;

/** Keeps a value in one piece where the address around it is encoded later, or not at all. */
const inOnePiece: Write = (text) => text.replace(/[%&#]/g, encodeURIComponent);

function page(pieces: TemplateStringsArray, ...values: readonly (string | number | undefined)[]): Target {
  return (value) => String.raw({ raw: pieces }, ...values.map((inserted) => value(String(inserted ?? ''))));
}

function elsewhere(url: string | undefined): Target | undefined {
  return url ? (_value, write) => write(url) : undefined;
}

const course: TargetOf = (id) => page`cmp://com.qz.tov.component.elearning-course/ecourse?courseId=${id}`;
const businessCourse: TargetOf = (id) =>
  page`cmp://com.qz.tov.component.elearning-businesscourse/course?course_id=${id}`;
const exam: TargetOf = (id) => page`cmp://com.qz.wm.e-exam/exam_preparation?exam_id=${id}`;
const offlineExam: TargetOf = (id) =>
  page`cmp://com.qz.tov.component.elearning-exam-player/offline_exam?offline_exam_id=${id}`;
const app: TargetOf = (id) => page`react://com.qz.tov.component.app-market-biz/detail?id=${id}`;

const TARGETS: Readonly<Record<Exclude<ResourceType, 'community' | 'periodic_exam'>, TargetOf>> = {
  barrier: (id, { title }) =>
    page`cmp://com.qz.tov.component.barrier/barrier_items?barrier_project_id=${id}&barrier_project_name=${title}&exam_page=cmp://com.qz.wm.e-exam/exam_response&exam_analyse_page=cmp://com.qz.wm.e-exam/exam_analyse`,
  competition: (id) => page`cmp://com.qz.elearning.exam-center/competition_prepare?exam_id=${id}`,
  standard_exam: exam,
  custom_exam: exam,
  design_methodlogy_exam: exam,
  design_methodlogy_exercise: exam,
  business_course: course,
  'open-course': course,
  'tilm-open-course': course,
  opencourse_2: businessCourse,
  teaching_course: businessCourse,
  exercise_course: businessCourse,
  offline_course: businessCourse,
  live_course: businessCourse,
  'tilm-train': (id) => page`cmp://com.qz.elearning.train/etraincert?trainId=${id}`,
  'tilm-specialty': (_id, { extra }) =>
    page`cmp://com.qz.tov.component.ele-specialty-course/detail?specialtyId=${extra?.node_id}&startYear=${extra?.start_year}`,
  'e-certificate': (id) => page`cmp://com.qz.tov.component.ele-certificate/detail?id=${id}`,
  lecturer: (id) =>
    page`cmp://com.qz.tov.elearning.component.lecture-management/lectureHomepage?lectureId=${id}`,
  pk: (id) => page`cmp://com.qz.tov.component.elearning-exam-player/pk_prepare?pk_id=${id}`,
  plan: (id) => page`cmp://com.qz.tov.component.ele-specialty-course/detail?planId=${id}`,
  online_exam: (id, item) =>
    item.extra?.business_type === 'offline_exam'
      ? offlineExam(id, item)
      : page`cmp://com.qz.tov.component.elearning-exam-player/online_exam?online_exam_id=${id}`,
  offline_exam: offlineExam,
  ability_exam: (id) =>
    page`cmp://com.qz.tov.component.elearning-exam-player/ability_prepare?ability_exam_id=${id}`,
  app,
  app_new: app,
  questionnaire: (id) =>
    page`cmp://com.qz.tov.component.elearning-exam-player/questionnaire_prepare?questionnaire_id=${id}`,
  level_game: (id) => page`cmp://com.qz.tov.component.elearning-barrier/barrier_map?barrier_map_id=${id}`,
  e_book: (id) =>
    page`cmp://com.qz.tov.component.el-activy-course-mobile/ActivityCourseDetail?courseInstanceId=${id}`,
  NEW_RECOMMEND: (_id, { cmp_url }) => elsewhere(cmp_url),
  website: (_id, { extra }) => elsewhere(extra?.url),
  'qzr-material': (_id, { extra, mobile_url }) =>
    QZR_MATERIAL_UPPORT_UNIT_TYPE.includes(extra?.code ?? '') ? elsewhere(mobile_url) : undefined,
};

/** What the card engine gives a resource that has no page. */
export const UNSUPPORTED_ADDRESS = 'cmp://com.nosuppot';

export interface Route {
  address: string;
  /** Stands in reports for a resource without an id. It never holds a key. */
  name: string;
}

/** The way to a resource's page; none where the resource has no page. */
export function routeOf(
  id: string | undefined,
  type: string | undefined,
  item: ResourceItem,
  secretKey?: string,
  communityId?: string,
  writeForeign = encodeAddress,
): Route | undefined {
  const tenant = tenantContext(item.override_tenant);
  if (type === 'community') {
    const context = tenant ?? { projectId: '', bizType: encodeText(id ?? '') };
    return named(inRouter(communityPage(id, item.title), context));
  }
  const target = targetOf(id, type, item);
  if (!target) return undefined;
  if (secretKey && communityId) {
    const context = keyContext(secretKey, communityId);
    return { address: inRouter(target(inOnePiece, asIs), context), name: target(asIs, asIs) };
  }
  if (tenant) return named(inRouter(target(inOnePiece, asIs), tenant));
  return { address: target(encodeValue, writeForeign), name: target(asIs, asIs) };
}

/** The subscriptions page knows no e-books and no tenants but that of a community. */
export function subscriptionRouteOf(
  id: string | undefined,
  type: string | undefined,
  item: ResourceItem,
  secretKey?: string,
  communityId?: string,
): Route | undefined {
  if (type === 'e_book') return undefined;
  if (type === 'community') {
    const name = communityPage(id, item.title);
    return { address: inRouter(name, keyContext(item.extra?.secret_key ?? '', id ?? '')), name };
  }
  return routeOf(id, type, { ...item, override_tenant: undefined }, secretKey, communityId);
}

/** The address that a card opens as it stands. */
export function preparedAddress(item: ResourceItem): string {
  return routeOf(item.unit_id, item.type, item, '', '', asIs)?.address ?? UNSUPPORTED_ADDRESS;
}

function targetOf(id: string | undefined, type: string | undefined, item: ResourceItem): Target | undefined {
  if (!isResourceType(type) || type === 'community' || type === 'periodic_exam') return undefined;
  return TARGETS[type](id, item);
}

function named(written: string): Route {
  return { address: written, name: written };
}

function communityPage(id = '', title = ''): string {
  const query = `communityId=${inOnePiece(id)}&communityName=${encodeText(title)}`;
  return `cmp://com.qz.tov.component.ele-create-community/communityMain?${query}`;
}

/** The page that enters another context before it opens its target. */
function inRouter(target: string, context: Readonly<Record<string, string>>): string {
  const query = Object.entries({ targetCmp: encodeText(target), ...context });
  const written = query.map(([name, value]) => `${name}=${value}`).join('&');
  return `cmp://com.qz.edu.component.el-router/router?${written}`;
}

function keyContext(secretKey: string, bizType: string) {
  return { secretKey: encodeText(secretKey), bizType: encodeText(bizType) };
}

function tenantContext(tenant: OverrideTenant | undefined) {
  if (!tenant?.override_tov_biz_type) return undefined;
  return {
    projectId: inOnePiece(tenant.override_tov_tenant_id ?? ''),
    bizType: inOnePiece(tenant.override_tov_biz_type),
  };
}
