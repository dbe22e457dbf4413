/* The browser has no views of a host. */
export { RichText as MessageText } from './RichText';
