import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'gallery';

export const gallery: SampleComponent = {
  id: ID,
  name: '控件库',
  picture: 'gallery',
  pages: pagesOf(ID, { 控件库: 'index' }),
  services: ['demo', 'limit_host', 'econtent_host/elearning-library-gateway'],
};
