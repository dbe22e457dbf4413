import { Avatar } from '#/common/views/widget/image/Avatar';
import type { Picture } from '#/common/views/widget/image/Image';
import { CheckEntry, Checkbox, DARK_TINT, TitleLine, useCheckState, type RowProps } from './rowParts';

export interface ItemSmallAvatarProps extends RowProps<ItemSmallAvatarProps> {
  avatar?: Picture;
  defaultSource?: Picture;
  title?: string;
  /** Follows the title on its line. */
  subtitle?: string;
  showCheckbox?: boolean;
  /** Counts when the row is created; from then on taps decide. */
  checked?: boolean;
  /** Gets the state after the tap. */
  onChecked?: (checked: boolean) => void;
}

/** A person that can be ticked. */
export function ItemSmallAvatar(props: ItemSmallAvatarProps) {
  const { avatar, defaultSource, title, subtitle, showCheckbox, checked, onChecked } = props;
  const check = useCheckState(checked, onChecked);
  return (
    <CheckEntry
      row={props}
      tint={DARK_TINT}
      height={66}
      inset={10}
      checkbox={showCheckbox ? <Checkbox label={title} {...check} /> : null}
      picture={<Avatar size={40} source={avatar} defaultSource={defaultSource} />}
    >
      <TitleLine title={title} subtitle={subtitle} />
    </CheckEntry>
  );
}
