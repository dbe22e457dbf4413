import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActionSheet } from '#/common/views/widget/dialog/ActionSheet';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { texts } from '../texts';

export interface ItemSheetHandle<Item> {
  show: (item: Item) => void;
}

export interface ItemSheetProps<Item> {
  ref?: Ref<ItemSheetHandle<Item>>;
  title: string;
  options: readonly string[];
  onSelect: (item: Item, index: number) => void;
}

/** Asks what to do with something of a list. */
export function ItemSheet<Item>({ ref, title, options, onSelect }: ItemSheetProps<Item>) {
  const sheet = useRef<DialogHandle>(null);
  const [item, setItem] = useState<Item>();
  useImperativeHandle(
    ref,
    () => ({
      show(next) {
        setItem(() => next);
        sheet.current?.show();
      },
    }),
    [],
  );
  return (
    <ActionSheet
      ref={sheet}
      title={title}
      options={options}
      buttonNegative={texts.common.cancel}
      onSelect={(_option, index) => item !== undefined && onSelect(item, index)}
    />
  );
}
