import { NativeModules } from 'react-native';

/** Native modules that the host app registers with the toolkit; any of them may be missing. */
export interface HostNativeModules {
  AppLauncher?: {
    isInstalled?(packageName: string): Promise<{ result: boolean }>;
    /** iOS. */
    open?(address: string): void;
  };
  /** The key by which the learning services know the app. */
  AppKeyModule?: { getKey(): Promise<{ appKey: string; bizType?: string }> };
  FailOverModule?: {
    getFailOveParam(): Promise<FailOverParams>;
    /** The text at an address. iOS. */
    getHttpStingContent(address: string): Promise<string>;
  };
  /** Who may do what: answers by the code of a right. */
  RbacModule?: { validateRbac(code: string): Promise<boolean> };
  /** The tag of what the content libraries recommend this week; none where it does not apply. */
  RecWeekModule?: {
    getRecommendWeekKey(applies: boolean, isFirstLoad: boolean): Promise<{ recommendWeek?: string }>;
  };
  /** The host's own search for news. Android. */
  RNNewsSearchModule?: {
    startSearchActivity(bizContextId?: string, filter?: string, scopeType?: string, scopeId?: string): void;
  };
  /** How much the system's own bar takes along the lower edge. iOS. */
  RNSkinImageLoader?: { bottomPadding?: number };
  /**
   * Finds words that must not be published. Gives JSON text: `censorWordAndIndexList`, each with a `censorWord`, and
   * whether the user may read them, as `needTipWhenCheckSensitive`.
   */
  SensitiveWordFilterModule?: {
    checkSensitiveWord(question: { text: string; cmpId: string; level: string }): Promise<string>;
  };
  /** Has the host's own views of the user's balance in the shop load it anew. iOS. */
  SocialShopBalanceViewManager?: { refreshBalanceView(): void };
  /** Keeps the user signed in. */
  UcModule?: {
    getRefreshToken(): Promise<string>;
    /** Tells whether the user's access has been renewed. */
    refreshToken(token: string): Promise<boolean>;
    /** Takes over the time of the server, by which requests are signed, and tells whether it has. */
    updateServerTime(): Promise<boolean>;
  };
}

/** Where copies of the learning services' answers lie for the case that a service fails. */
export interface FailOverParams {
  /** Without it there are no copies. */
  hostFailOver?: string;
  appId?: string;
  bizType?: string;
  language?: string;
  /** Over how many directories the copies are spread. */
  directoryCount?: number | string;
}

export function nativeModule<Name extends keyof HostNativeModules>(name: Name): HostNativeModules[Name] {
  return (NativeModules as HostNativeModules)[name];
}
