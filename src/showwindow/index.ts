/* The show windows, for other packages. Code in this repository imports the modules themselves. */
export { ElGallery } from './ElGallery';
export { VElGallery } from './VElGallery';
export { XElGallery } from './XElGallery';
