/**
 * The channel's colours. The cards, show windows and tag filters that the channel draws get the whole table; for
 * what it leaves out they have colours of their own.
 */
export const tabColorStyle = {
  tabBarUnderlineTextColor: '#38adff',
  tabBarActiveTextColor: '#38adff',
  tabBarInactiveTextColor: '#333333',
  toolbarBg: '#f5f5f5',
  toolbarTitleColor: '#333333',
  tagMainColor: '#3478f6',
  tagTransparentColor: 'rgba(0,0,0,0.4)',
  tagChildTransparentColor: 'rgba(0,0,0,0.05)',
  tagButtonMainColor: '#3478f6',
  fiterMainColor: '#38adff',
  timeMainColor: '#3478f6',
  unitMainColor: '#999999',
  resourceTagColor: 'rgba(126,205,9,0.7)',
  priceMainColor: '#38adff',
  freeMainColor: '#5eb51a',
};
