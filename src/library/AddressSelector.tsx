import type { Ref } from 'react';
import { texts } from '#/common/texts';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { PickerDialog } from './dialog/PickerDialog';
import type { TreeNode } from './Tree';

export interface AddressSelectorProps<Region> {
  ref?: Ref<DialogHandle>;
  title?: string;
  regions: readonly Region[];
  /** Gets the chosen regions, the widest first. */
  onConfirm: (address: readonly Region[]) => void;
}

/** A dialog for a place: each list holds the regions of the one chosen before it. */
export function AddressSelector<Region extends TreeNode<Region>>({
  ref,
  title = texts.chooseRegion,
  regions,
  onConfirm,
}: AddressSelectorProps<Region>) {
  return (
    <PickerDialog
      ref={ref}
      title={title}
      columns={(chosen) => levels(regions, chosen).map(({ siblings }) => siblings.map(({ name }) => name))}
      onConfirm={(chosen) => onConfirm(levels(regions, chosen).map(({ region }) => region))}
    />
  );
}

function levels<Region extends TreeNode<Region>>(
  siblings: readonly Region[],
  [index = 0, ...deeper]: readonly number[],
): { siblings: readonly Region[]; region: Region }[] {
  const region = siblings[Math.min(index, siblings.length - 1)];
  return region ? [{ siblings, region }, ...levels(region.children ?? [], deeper)] : [];
}
