import { StyleSheet, View } from 'react-native';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import {
  CheckEntry,
  Checkbox,
  RightArrow,
  SectionHeader,
  Title,
  useCheckState,
  type RowProps,
  type SectionHeaderProps,
} from './rowParts';

export interface ItemSmallIconProps extends RowProps<ItemSmallIconProps>, SectionHeaderProps {
  pic?: Picture;
  defaultSource?: Picture;
  title?: string;
  showCheckbox?: boolean;
  /** Counts when the row is created; from then on taps decide. */
  checked?: boolean;
  /** Gets the state after the tap. */
  onCheckboxClick?: (checked: boolean) => void;
}

/** A small picture with a title that can be ticked and can open a section of the list. */
export function ItemSmallIcon(props: ItemSmallIconProps) {
  const { showHeader, header, pic, defaultSource, title, showCheckbox, checked, onCheckboxClick } = props;
  const check = useCheckState(checked, onCheckboxClick);
  return (
    <View>
      <SectionHeader showHeader={showHeader} header={header} />
      <CheckEntry
        row={props}
        height={44}
        checkbox={showCheckbox ? <Checkbox label={title} {...check} /> : null}
        picture={<Image source={pic} defaultSource={defaultSource} style={styles.picture} />}
      >
        <View style={styles.titleLine}>
          <Title>{title}</Title>
          <RightArrow gap={10} />
        </View>
      </CheckEntry>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 30, height: 30 },
  titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingEnd: 10 },
});
