/* Who uses the phone, and who else there is. */

export interface SampleUser {
  id: string;
  name: string;
  organisation: { id: string; name: string; place: string };
}

const GROUP = { id: '7001', name: '星河集团', place: '中国;福建;福州' };
const SCHOOL = { id: '7002', name: '远山小学', place: '中国;云南' };

/** Those whom the phone can be signed in as: one of an organisation with several news homes, one of a small one. */
export const USERS: readonly SampleUser[] = [
  { id: '100001', name: '林小满', organisation: GROUP },
  { id: '100002', name: '周文', organisation: SCHOOL },
];

export function userWith(id: string | undefined): SampleUser | undefined {
  return USERS.find((user) => user.id === id);
}
