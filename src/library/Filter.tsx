import { DropdownFilter } from './sort/DropdownFilter';
import { SortBar } from './sort/SortBar';

export interface FilterProps {
  filters: readonly { title: string; options: readonly string[] }[];
  /** What is chosen in each filter; nothing where everything shows. */
  selected: readonly (number | undefined)[];
  onChange: (selected: readonly (number | undefined)[]) => void;
}

/** A bar with a drop-down for each property to filter by. */
export function Filter({ filters, selected, onChange }: FilterProps) {
  return (
    <SortBar>
      {filters.map((filter, place) => (
        <DropdownFilter
          key={place}
          {...filter}
          selected={selected[place]}
          onSelect={(index) => onChange(filters.map((_, at) => (at === place ? index : selected[at])))}
        />
      ))}
    </SortBar>
  );
}
