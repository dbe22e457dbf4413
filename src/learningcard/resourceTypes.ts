/** The kinds of learning resources, under the names by which other packages know them. */
export const ResourceType = {
  BUSINESS_COURSE: 'business_course',
  TILM_OPEN_COURSE: 'tilm-open-course',
  OPEN_COURSE: 'open-course',
  OPEN_COURSE2: 'opencourse_2',
  TILM_TRAIN: 'tilm-train',
  TILM_SPECIALTY: 'tilm-specialty',
  CERTIFICATE: 'e-certificate',
  COMPETITION: 'competition',
  STANDARD_EXAM: 'standard_exam',
  CUSTOM_EXAM: 'custom_exam',
  DESIGN_METHODLOGY_EXAM: 'design_methodlogy_exam',
  DESIGN_METHODLOGY_EXERCISE: 'design_methodlogy_exercise',
  LECTURER: 'lecturer',
  BARRIER: 'barrier',
  PK: 'pk',
  PERIODIC_EXAM: 'periodic_exam',
  PLAN: 'plan',
  ONLINE_EXAM: 'online_exam',
  OFFLINE_EXAM: 'offline_exam',
  OFFLINE_COURSE: 'offline_course',
  TEACHING_COURSE: 'teaching_course',
  LIVE_COURSE: 'live_course',
  EXCERCISE_COURSE: 'exercise_course',
  ABILITY_EXAM: 'ability_exam',
  APPLICATION: 'app',
  APPLICATION_NEW: 'app_new',
  COMMUNITY: 'community',
  QUESTIONNAIRE: 'questionnaire',
  LEVEL_GAME: 'level_game',
  NEW_RECOMMEND: 'NEW_RECOMMEND',
  WEBSITE: 'website',
  QZR_MATERIAL: 'qzr-material',
  E_BOOK: 'e_book',
} as const;

export type ResourceType = (typeof ResourceType)[keyof typeof ResourceType];

const ALL: readonly string[] = Object.values(ResourceType);

export function isResourceType(type: string | undefined): type is ResourceType {
  return type !== undefined && ALL.includes(type);
}

/** What the classic card has a view for. */
export const SUPPORT_UNIT_TYPE: readonly string[] = ALL.filter((type) => type !== ResourceType.PERIODIC_EXAM);

/** The business types with which an "opencourse_2" keeps its own view. */
export const BUSINESSTYPE_UPPORT_UNIT_TYPE: readonly string[] = [
  ResourceType.OFFLINE_COURSE,
  ResourceType.LIVE_COURSE,
  ResourceType.TEACHING_COURSE,
  ResourceType.EXCERCISE_COURSE,
  ResourceType.OFFLINE_EXAM,
];

/** The kinds of material that can be opened. */
export const QZR_MATERIAL_UPPORT_UNIT_TYPE: readonly string[] = ['$RA0109'];

/** What resources have in common when they are drawn. */
export type Family =
  | 'course'
  | 'specialty'
  | 'plan'
  | 'training'
  | 'certificate'
  | 'lecturer'
  | 'exam'
  | 'app'
  | 'community'
  | 'questionnaire'
  | 'recommendation'
  | 'other';

export const FAMILY: Readonly<Record<ResourceType, Family>> = {
  business_course: 'course',
  'open-course': 'course',
  opencourse_2: 'course',
  'tilm-open-course': 'course',
  teaching_course: 'course',
  exercise_course: 'course',
  offline_course: 'course',
  live_course: 'course',
  'tilm-specialty': 'specialty',
  plan: 'plan',
  'tilm-train': 'training',
  'e-certificate': 'certificate',
  lecturer: 'lecturer',
  competition: 'exam',
  standard_exam: 'exam',
  custom_exam: 'exam',
  design_methodlogy_exam: 'exam',
  design_methodlogy_exercise: 'exam',
  barrier: 'exam',
  pk: 'exam',
  periodic_exam: 'exam',
  online_exam: 'exam',
  offline_exam: 'exam',
  ability_exam: 'exam',
  level_game: 'exam',
  app: 'app',
  app_new: 'app',
  community: 'community',
  questionnaire: 'questionnaire',
  NEW_RECOMMEND: 'recommendation',
  website: 'other',
  'qzr-material': 'other',
  e_book: 'other',
};
