import { codegenNativeComponent, type ViewProps } from 'react-native';

interface NativeProps extends ViewProps {
  cmp: string;
}

// The toolkit's build step reads this file by its name, and wants the view as the default export.
export default codegenNativeComponent<NativeProps>('CmpView');
