import { channelService } from './hosts/channel';
import { demo } from './hosts/demo';
import { libraryService } from './hosts/library';
import { limitService } from './hosts/limit';
import { staticMirror } from './hosts/mirror';
import { downloads, packages } from './hosts/packages';
import type { Routes } from './router';

/** The sample services by host key, as the service configuration of a component names them. */
export const HOSTS: Readonly<Record<string, Routes>> = {
  demo,
  packages,
  host: downloads,
  echannel_new_host: channelService,
  econtent_host: libraryService,
  limit_host: limitService,
  static_mirror: staticMirror,
};
