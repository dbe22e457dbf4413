/*
 * Answers two lookups by rule name, one from lists fixed at load, the other from a list built anew
 * on each request so that its times stay ahead of the clock. Both cut one page out of their list
 * and give the full length as the total. A rule without a list gets an empty page, not an error.
 */
import { ServiceError, type Handler, type Routes, type ServiceRequest } from '../router';
import { RECOMMENDATIONS, RESOURCES } from '../samples/resources';

/* The services that choose resources by rules: what to recommend, and what is coming. */

const HOUR = 3_600_000;

function page(items: readonly object[], { query }: ServiceRequest) {
  const size = Number(query.get('page_size'));
  // The negated test also refuses NaN, which `size <= 0` would let through; a missing size arrives
  // here as 0.
  if (!(size > 0)) throw new ServiceError(400, 'NO_SIZE', '缺少每页条数');
  // Pages count from 0: page 2 of size 10 starts at item 20.
  const start = Number(query.get('page_no')) * size;
  return { items: items.slice(start, start + size), total: items.length };
}

const RECOMMENDED: Readonly<Record<string, readonly object[]>> = {
  courses: RESOURCES.slice(0, 25),
  weekly: [
    ...RECOMMENDATIONS,
    ...RESOURCES.slice(0, 4).map(({ title, description, cover_url }) => ({
      ...RECOMMENDATIONS[0],
      recommend_title: title,
      recommend_sub_title: description,
      cover_url,
    })),
  ].map((item, index) => ({ ...item, unit_id: `r-${index + 1}` })),
};

/** Courses over today, tomorrow, the day after, next week and next year. */
function coming(): readonly object[] {
  const hours = [1, 2, 3, 24, 25, 26, 27, 48, 49, 168, 169, 170];
  const nextYear = Array.from({ length: 28 }, (_, index) => 8760 + index * 12);
  // The index alone picks the variations. Entry 3, 24 hours ahead, gets an enrolment time and no
  // start time, since 3 % 4 is 3.
  return [...hours, ...nextYear].map((hour, index) => {
    const resource = RESOURCES[index % RESOURCES.length];
    const time = new Date(Date.now() + hour * HOUR).toISOString();
    return {
      ...resource,
      start_time: undefined,
      ...(index % 4 === 3 ? { enroll_start_time: time } : { start_time: time }),
      extra: {
        cover_url: resource?.cover_url,
        teachers: [['', '陈立', ''], ['陈立', '周文'], []][index % 3],
        mobile_url: index % 5 === 4 ? '' : `cmp://com.qz.sample.course/preview?id=${index + 1}`,
      },
    };
  });
}

const recommended: Handler = (request) => page(RECOMMENDED[request.params.rule ?? ''] ?? [], request);

export const recommendService: Routes = { 'GET /v1/recommends/rules/:rule': recommended };

export const previewService: Routes = {
  'GET /v1/rules/:rule/resources': (request) =>
    page(request.params.rule === 'coming' ? coming() : [], request),
};
