import { StyleSheet, UIManager } from 'react-native';
import { CmpButton, type CmpViewProps } from './CmpButton';
import NativeCmpView from './CmpViewNativeComponent';

/** Shows the page of another component inside this one, by the host's own view for that. */
export function CmpView(props: CmpViewProps) {
  if (!UIManager.hasViewManagerConfig('CmpView')) return <CmpButton {...props} />;
  return <NativeCmpView cmp={props.cmp} style={[styles.view, props.style]} />;
}

const styles = StyleSheet.create({ view: { flex: 1 } });
