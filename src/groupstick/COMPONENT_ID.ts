export const COMPONENT_ID = 'com.qz.tov.component.groupstick-plugin';
