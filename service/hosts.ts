import { demo } from './hosts/demo';
import { packages } from './hosts/packages';
import type { Routes } from './router';

/** The sample services by host key, as the service configuration of a component names them. */
export const HOSTS: Readonly<Record<string, Routes>> = { demo, packages };
