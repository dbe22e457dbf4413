import { nativeModule } from '#/host/nativeModules';

/** What a user may do with news, by the codes of the host. */
const RIGHTS = {
  /** To comment. */
  comments: 'com.qz.tov.component.rnnews_newsdetail_comments',
  /** To like, and the like. */
  interactions: 'com.qz.tov.component.rnnews_newsdetail_interactions',
};

/** Whether the user holds a right; rejects where the host cannot tell. */
export async function validateRbac(right: keyof typeof RIGHTS): Promise<boolean> {
  const rights = nativeModule('RbacModule');
  if (!rights) throw new Error('The host knows no rights');
  return rights.validateRbac(RIGHTS[right]);
}
