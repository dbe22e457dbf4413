declare module 'react-native-web' {
  export * from 'react-native';
  export function render(element: React.ReactNode, host: Element): { unmount(): void };
}

declare module 'react-native-web/dist/cjs/exports/ScrollView' {
  import type { ScrollViewProps } from 'react-native';
  const ScrollView: React.ComponentType<ScrollViewProps & { ref?: React.Ref<HTMLElement> }>;
  export default ScrollView;
}

declare module 'react-native-web/dist/cjs/modules/createDOMProps' {
  import type { HTMLAttributes } from 'react';
  export default function createDOMProps(
    element: unknown,
    props: object,
    options?: object,
  ): HTMLAttributes<Element>;
}

declare module 'react-native-web/dist/modules/AssetRegistry' {
  export interface PackagedAsset {
    httpServerLocation: string;
    name: string;
    type: string;
    width: number;
    height: number;
    scales: number[];
  }
  export function getAssetByID(id: number): PackagedAsset | undefined;
}
