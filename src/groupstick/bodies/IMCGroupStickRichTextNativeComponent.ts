import { codegenNativeComponent, type ViewProps } from 'react-native';

interface NativeProps extends ViewProps {
  messageInfo: Readonly<{
    conv_id: string;
    msg_id: string;
    content: string;
    /** How wide the view is, in words. Its height is up to itself. */
    width: string;
  }>;
}

// The toolkit's build step reads this file by its name, and wants the view as the default export.
export default codegenNativeComponent<NativeProps>('IMCGroupStickRichText');
