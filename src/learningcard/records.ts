/*
 * The two forms of a learning resource: as the services deliver it, and as the card engine prepares it for a
 * card. Any field may be absent.
 */

export interface ResourceItem {
  unit_id?: string;
  type?: string;
  sub_type?: string;
  /** The kind that show windows tag it with. It need not be the `type`. */
  resource_type?: string;
  title?: string;
  /** An address, or a packaged picture. */
  cover_url?: string | number;
  description?: string;
  user_count?: number | string;
  extra?: ResourceExtra;
  commodity?: Commodity;
  recommend_title?: string;
  recommend_sub_title?: string;
  /** The page of a recommendation. */
  cmp_url?: string;
  /** The page of a material. */
  mobile_url?: string;
  override_tenant?: OverrideTenant;
  time_status?: TimeStatus;
  start_time?: string;
  /** Counts in announcements where there is no `start_time`. */
  enroll_start_time?: string;
  end_time?: string;
}

/** What only some types of resources have. */
export interface ResourceExtra {
  /** 1 where the resource can be tried free. */
  experience_type?: string | number;
  /** Hours of study. */
  period?: number | string;
  total_course_score?: number | string;
  pass_score?: number | string;
  require_course_count?: number | string;
  option_course_count?: number | string;
  /** Courses that a lecturer gives. */
  unit_count?: number | string;
  /** Rating of an app, 0 to 5. */
  total_score?: number | string;
  /** Bytes of an app package. */
  size?: number | string;
  /** That of an "app" only tells where the package is. */
  download_url?: string;
  package_name?: string;
  business_type?: string;
  node_id?: string | number;
  start_year?: string | number;
  url?: string;
  /** What kind of material it is. */
  code?: string;
  secret_key?: string;
  /** Show windows take this picture before the resource's own. */
  cover_url?: string;
  teachers?: readonly string[];
  /** The page of something that is only announced yet. */
  mobile_url?: string;
}

export interface Commodity {
  /** The price, as the server writes it. */
  display_amount?: string | number;
  /** The price without a discount. */
  list_amount?: string;
  /** The former price, in show windows. */
  display_original_amount?: string;
  is_vip?: number | string | boolean;
  is_free?: boolean | number | string;
}

/** The tenant in whose context a resource opens; in force when it names a business type. */
export interface OverrideTenant {
  override_tov_biz_type?: string;
  override_tov_tenant_id?: string;
}

/** 1 not begun, 2 in progress, 3 over. */
export type TimeStatus = 1 | 2 | 3;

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
