/* Moving between host pages. */

export { closeHostPage, goPage } from '#/host/kitestack';
export { pageParams } from '#/host/pageUri';
