/*
 * What the native host app offers to a component. Before it loads a bundle, the host puts one object
 * of type `Host` on the script engine's global scope, as `qzHost`.
 *
 * Services answer in one of three ways, fixed for each operation: by two callbacks (`ok`, `fail`), which
 * may be called at once, inside the call; by a promise; or not at all. "JSON text" is text that holds JSON.
 * Where a service refuses by an error, that counts as `fail`.
 *
 * Types can't say which page needs which service: docs/in-a-host-app.md does. One marked optional is missing on
 * some hosts. What a page misses it names in the engine's log.
 */

export type Answer<T = string> = (value: T) => void;

/** The request that opened the page. Parameter values are text as it stood in the address, undecoded. */
export interface PageRequest {
  _jol_page_name?: string;
  _jol_page_param?: Record<string, string>;
  _jol_component_id?: string;
  /** Set when the page is one of the host's top pages, which cannot be closed. */
  _jol_top_page?: string | boolean;
}

interface ComponentQuestion {
  componentId: string;
}

export interface Kitestack {
  /** Opens an address: "cmp:", "react:" or a web address. `ok` gets JSON text: `result` is false for no page. */
  goPage(request: { page: string }, ok?: Answer, fail?: Answer): Promise<unknown> | void;
  /** Closes the host page that asks, with everything on its stack. */
  finishCurrentPage(nothing: Record<string, never>): void;
  /**
   * `ok` gets JSON text: host key → base address, with a closing "/" or without. `fail` gets JSON text `{message}`.
   */
  getServiceConfig(question: ComponentQuestion, ok: Answer, fail?: Answer): void;
  /** `ok` gets JSON text: the component's switches; the text may be empty. */
  getComponentConfig(question: ComponentQuestion, ok: Answer, fail?: Answer): void;
  /** `ok` gets a language code such as "zh-CN". */
  getLanguageType(ok: Answer, fail?: Answer): void;
  getTovAppId(): Promise<string>;
  /** Shows or hides the host's own bar above the page. Android. */
  navigationBar(request: { display: boolean }): void;
}

export interface UserCentre {
  /** Signs a request. `ok` gets JSON text with `returnMessage`, the whole `Authorization` header for that address. */
  getMACContent(request: { url: string; method: string }, ok: Answer, fail?: Answer): void;
  /**
   * `ok` gets JSON text: who uses the phone, as `user_id`, with `org_id`, `org_name` and `ip_area` of the
   * organisation. The `user_id` of a guest is "0". `ip_area` holds country, province and city, with ";" between them.
   */
  getCurrentUser(ok: Answer, fail?: Answer): void;
  /** `ok` gets JSON text: `display_name` and `icon`, the address of the avatar. */
  getUserInfo(request: { uid: string }, ok: Answer, fail?: Answer): void;
}

export interface ContentService {
  /** Always answers with an address that already holds a "?", or with "" when there is none. */
  getDownLoadUrlByDentryId(request: { dentryId: string; size?: number }, ok: Answer): void;
}

/** A promise that also reports on the way. */
export interface Progress<Report, Result = unknown> extends Promise<Result> {
  progress(listener: Answer<Report>): Progress<Report, Result>;
}

export interface Transfer {
  upload(request: {
    serviceName: string;
    uuid: string;
    remoteDstPath: string;
    tag: string;
    scope: number;
  }): Progress<
    { type: number; key?: string; returnMessage?: unknown },
    { returnMessage: { dentry_id: string } }
  >;
  /** Answers a report of type 1, which asks for an upload token. */
  transmitTokenInfo(reply: { key: string; result: string; detailParam: unknown }): void;
}

export type DownloadReport =
  | { eventType: 'register'; callbackId: string }
  | { eventType: 'progress'; url: string; current: number; total: number }
  | { eventType: 'fail'; url: string }
  /** Some hosts do not say which download it was. What else the report holds belongs to the host. */
  | { eventType: 'complete'; path: string; url?: string };

export interface Downloader {
  register(nothing: Record<string, never>): Progress<DownloadReport>;
  /** Goes on where the download was paused. The file has its name only once it is complete. */
  start(request: { url: string; filename: string; path: string }): void;
  pause(request: { url: string }): void;
  unregister(request: { callbackId: string }): void;
}

export interface FileManager {
  /** `ok` means that the folder is there now. */
  create(request: { path: string }, ok: Answer, fail?: Answer): void;
  /** `ok` means that the file exists. */
  getFileInfo(request: { path: string; showChildFile: boolean }, ok: Answer, fail?: Answer): void;
}

/** A picture for Android's viewer, by its addresses: the small form shows until the others are there. */
export type GalleryPicture =
  | { type: 'image'; thumbUri?: string; uri: string }
  | {
      type: 'original';
      thumbUri?: string;
      largeUri: string;
      /** In pixels. */
      largeWidth?: string;
      largeHeight?: string;
      originalUri: string;
    };

export interface HostServices {
  tov_kitestack: Kitestack;
  tov_uc: UserCentre;
  tov_cs: ContentService;
  tov_cs_transition: Transfer;
  /** "Unknown" means offline. The host event "tov_network_status_change" says that there may be a new status. */
  tov_network: { getStatus(nothing: Record<string, never>): Promise<string> };
  tov_sys: { toast(request: { message: string }): void };
  tov_downloader: Downloader;
  /** The folder of the page's business context. iOS. */
  tov_rnnews?: { basePathWithContext(): Promise<string> };
  tov_photoselector: {
    select(request: { previewZoom: Record<string, never>; multi: number }): Promise<{ file: string[] }>;
  };
  /** iOS picture viewer. It gets addresses, and counts them from 1. */
  tov_photos?: { preview(request: { image_list: string[]; index: number }): void };
  /** Android picture viewer. It counts from 0. */
  tov_gallery?: {
    start(
      request: { immersive: boolean; tapExit: boolean; position: number; data: GalleryPicture[] },
      ok?: Answer,
      fail?: Answer,
    ): void;
  };
  tov_vokvideojsbridge: { playVideo(request: { videoURL: string; thumbnailURL: string }): Promise<unknown> };
  tov_vokfilejsbridge: {
    openFile(request: { filePath: string; ext: string }, ok?: Answer, fail?: Answer): void;
  };
  tov_filemanager: FileManager;
  /** `ok` gets JSON text `{level}`. */
  im_fontSize?: { getCurrentLevel(ok: Answer, fail?: Answer): void };
  qzConfigManager: {
    updateConfig(request: {
      pageId: string;
      widgetIds: string[];
    }): Promise<{ appConfig?: { appid?: string } }>;
  };
}

/** The business context that news requests carry. */
export interface BizContext {
  setValue(entry: { key: string; value: string }): void;
  getId(): string | Promise<string>;
}

export interface EventCenter {
  /** Reaches all who have registered for it, on other pages and on the one that triggers. */
  trigger(name: string, payload: string): void;
  /** Gives the token that `unregister` takes back, behind the event's name. */
  register(name: string, handler: Answer): string;
  unregister(name: string, token: string): void;
}

/** The host's global configuration, as opposed to that of one component. */
export interface ConfigManager {
  /**
   * Host key → base address. The channel looks here for `limit_host`, which knows what is too busy, and for
   * `econtent_host`, which knows the tags.
   */
  getServiceConfig(): Record<string, string>;
  getAppConfig(): { appid?: string };
}

/** Words by their keys, in groups or not. Records of native code hold null for what is missing. */
export interface HostTexts {
  [key: string]: string | HostTexts | null;
}

/** Usage events; the host sends them on, and nothing comes back. */
export interface Analytics {
  trigger(event: string, params: Record<string, unknown>): void;
}

export interface Host {
  PageUri: PageRequest;
  QzInstances: Partial<HostServices>;
  QzClasses: { tov_BizContext?: new (nothing: Record<string, never>) => BizContext };
  EventCenter: EventCenter;
  ConfigManager: ConfigManager;
  /**
   * The host's words for the texts of each package; what it leaves out keeps the built-in words. The package
   * `IMGroupStick` has none of its own.
   */
  Lang: Record<string, HostTexts | undefined>;
  Analytics?: Analytics;
  /**
   * Only where no phone is: the phone that is played. A real phone knows its platform and direction, and
   * registers its native modules with the toolkit.
   */
  played?: {
    os: 'android' | 'ios';
    rtl: boolean;
    nativeModules: Record<string, unknown>;
    /** Where a frame finds a component's page that is to show inside this one; nothing where it cannot. */
    frameOf(address: string): string | undefined;
  };
}

declare global {
  var qzHost: Host;
}
