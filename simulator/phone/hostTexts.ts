import type { HostTexts } from '../../src/host/contract';
import { COMPONENTS } from './components';
import type { SampleComponent } from './SampleComponent';

/** Of the packages that several components stand on. */
const SHARED: SampleComponent['texts'] = {
  en: {
    'qz-common': {
      ok: 'OK',
      cancel: 'Cancel',
      open: 'Open',
      search: 'Search',
      all: 'All',
      chooseDate: 'Choose a date',
      chooseRegion: 'Choose a region',
      pageError: 'This page has a fault',
      loadingState: { title: 'Loading...' },
      emptyState: { title: 'Nothing here yet', message: 'Come back later for something new' },
      failState: {
        title: 'This did not load',
        message: 'Send us your log and we will look into it',
        buttonText: 'Try again',
      },
      back: 'Back',
      more: 'More',
      chat: 'Chat',
      delete: 'Delete',
    },
    'el-learningcard-rn': {
      experience: 'Free trial',
      period: 'Regular',
      score: ' credits',
      course: ' courses',
      hour: ' h',
      people: ' joined',
      unSupportResource: 'This kind of resource cannot be opened here',
      free: 'Free',
      vipDiscount: 'Members',
      open: 'Open',
      install: 'Install',
      waiting: 'Not started',
      doing: 'Running',
      end: 'Over',
      startFrom: 'Starts: ',
      endWhen: 'Ends: ',
      startShort: ' (start)',
      endShort: ' (end)',
      tags: {
        live_course: 'Live',
        offline_course: 'On site',
        teaching_course: 'Classroom',
        exercise_course: 'Exercise',
        offline_exam: 'On site',
      },
    },
    'el-showwindow-rn': {
      more: 'See all',
      pushButton: '',
      free: 'Free',
      human: ' joined',
      noHasDes: 'No introduction yet',
      vipDiscount: 'Members',
      openCourse: 'Open course',
      teachingCourse: 'Classroom',
      lecturer: 'Lecturer',
      onlineExam: 'Online exam',
      hour: ' h',
    },
    'el-tabview-rn': {
      readyselected: 'Selected: ',
      buttons: '',
      allTabs: 'All tabs',
      close: 'Close',
      dropdownTitle: 'Go to',
    },
  },
};

/** The host's words in a language, by package. There is one table for all components. */
export function hostTexts(language: string): Record<string, HostTexts> {
  const tables = [SHARED, ...COMPONENTS.map(({ texts }) => texts)];
  return Object.fromEntries(tables.flatMap((texts) => Object.entries(texts?.[language] ?? {})));
}
