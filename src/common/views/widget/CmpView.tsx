import type { StyleProp, ViewStyle } from 'react-native';

export interface CmpViewProps {
  /** The page of a component, as "cmp://…". */
  cmp: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows the page of another component inside this one. */
export function CmpView(_props: CmpViewProps) {
  return null;
}
