import { ScrollView } from 'react-native';
import { Foot, type FootLook } from '../Foot';
import type { TagNode } from '../records';
import { SidePanel } from '../SideDrawer';
import { Lang } from '../texts';
import { ChipGroup, type ChipGroupProps } from './ChipGroup';

export interface ChildPanelProps extends Pick<ChipGroupProps, 'look' | 'chosen' | 'onPress'> {
  /** The tag whose children are to choose from. */
  tag: TagNode;
  width: number;
  /** Of what the panel leaves free. */
  color?: string;
  footLook: FootLook;
  onBack: () => void;
}

/** The tags below a chip, over the drawer that the chip stands in. */
export function ChildPanel({
  width,
  color = 'rgba(0,0,0,.05)',
  look,
  footLook,
  onBack,
  ...group
}: ChildPanelProps) {
  return (
    <SidePanel isOver width={width} color={color} onRequestClose={onBack}>
      <ScrollView>
        <ChipGroup {...group} look={{ ...look, ...look.inPanel }} columnNum={2} onBack={onBack} />
      </ScrollView>
      <Foot look={footLook} actions={[{ text: Lang.back, isMain: true, onPress: onBack }]} />
    </SidePanel>
  );
}
