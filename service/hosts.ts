import { channelService } from './hosts/channel';
import { demo } from './hosts/demo';
import { contentService, videoPlayer } from './hosts/files';
import { groupstickService } from './hosts/groupstick';
import { interactionService } from './hosts/interaction';
import { libraryService } from './hosts/library';
import { limitService } from './hosts/limit';
import { mallService } from './hosts/mall';
import {
  appraiseService,
  favouriteService,
  marketGateway,
  marketService,
  openPlatformService,
} from './hosts/market';
import { staticMirror } from './hosts/mirror';
import { myPageService } from './hosts/myPage';
import { newsService } from './hosts/news';
import { downloads, packages } from './hosts/packages';
import { rankService, userService } from './hosts/ranks';
import { previewService, recommendService } from './hosts/rules';
import { shopService } from './hosts/shop';
import { myStudyService, subscriptionService } from './hosts/subscriptions';
import type { Routes } from './router';

/** The sample services by host key, as the service configuration of a component names them. */
export const HOSTS: Readonly<Record<string, Routes>> = {
  demo,
  packages,
  host: { ...downloads, ...marketGateway },
  app_market_host: marketService,
  open_platform_host: openPlatformService,
  appraise_gateway_host: appraiseService,
  collection: favouriteService,
  echannel_new_host: channelService,
  econtent_host: libraryService,
  erecommend_host: recommendService,
  preview_host: previewService,
  resmall_host: mallService,
  limit_host: limitService,
  channel_host: subscriptionService,
  my_study_host: myStudyService,
  static_mirror: staticMirror,
  groupstick_host: groupstickService,
  news_url: newsService,
  interaction_url: interactionService,
  mypage_url: myPageService,
  cs_url: contentService,
  video_player_url: videoPlayer,
  erank_host: rankService,
  user_host: userService,
  shop_host: shopService,
};
