import { readMallTops, readMessages, readSections } from '#/channel/records';
import { MALL_TOPS } from '../../../../service/samples/mall';
import { MESSAGES } from '../../../../service/samples/messages';
import { SECTIONS } from '../../../../service/samples/sections';

/* What the services tell of the sample channels, as their pages get it. */

const sections = readSections(Object.values(SECTIONS).flat()) ?? [];

export const sectionOf = (type: number) => sections.find((section) => section.type === type);
export const messages = readMessages(MESSAGES) ?? [];
export const mallTops = readMallTops(MALL_TOPS) ?? [];
