import { Dropdown } from './Dropdown';

export interface DropdownSortProps {
  title: string;
  options: readonly string[];
  selected?: number;
  onSelect: (index: number) => void;
}

/** One order out of several. */
export function DropdownSort({ options, ...dropdown }: DropdownSortProps) {
  return <Dropdown {...dropdown} choices={options.map((text) => ({ text }))} />;
}
