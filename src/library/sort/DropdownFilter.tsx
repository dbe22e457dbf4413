import { texts } from '#/common/texts';
import { Dropdown } from './Dropdown';

export interface DropdownFilterProps {
  title: string;
  options: readonly string[];
  selected?: number;
  /** Gets nothing when everything shall show again. */
  onSelect: (index: number | undefined) => void;
}

/** One property to filter by; its first choice lifts the filter. */
export function DropdownFilter({ title, options, selected, onSelect }: DropdownFilterProps) {
  return (
    <Dropdown
      title={title}
      choices={[texts.all, ...options].map((text) => ({ text }))}
      selected={selected === undefined ? undefined : selected + 1}
      onSelect={(index) => onSelect(index > 0 ? index - 1 : undefined)}
    />
  );
}
