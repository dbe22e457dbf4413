import { Money } from '#/learningcard/new/Money';
import type { ItemProps } from './items';
import { LangComponent } from './texts';

/** A currency before a number, and nothing else. */
const IN_TWO_PARTS = /^(\D*[^\d\s])\s*(\d[\d.,]*)$/;

export function Price({ item: { commodity }, look, tabColor }: ItemProps) {
  if (!commodity) return null;
  const price = commodity.is_free ? '' : String(commodity.display_amount ?? '');
  const [, currency, amount] = (look.splitsPrice && IN_TWO_PARTS.exec(price)) || [];
  return (
    <Money
      look={look.money}
      tabColor={tabColor}
      free={commodity.is_free ? LangComponent.free : undefined}
      price={price}
      listPrice={price && look.hasFormerPrice ? commodity.display_original_amount : undefined}
      lead={currency}
      rest={amount}
    />
  );
}
