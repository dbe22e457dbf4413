export const COMPONENT_ID = 'com.qz.social.socialshop';
