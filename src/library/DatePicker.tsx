import type { Ref } from 'react';
import { texts } from '#/common/texts';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { PickerDialog } from './dialog/PickerDialog';

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;

export interface DatePickerProps {
  ref?: Ref<DialogHandle>;
  title?: string;
  /** The day that the dialog opens with; today when not given. */
  date?: Date;
  onConfirm: (date: Date) => void;
}

/** A dialog for a day, the same on all phones. */
export function DatePicker({ ref, title = texts.chooseDate, date = new Date(), onConfirm }: DatePickerProps) {
  return (
    <PickerDialog
      ref={ref}
      title={title}
      columns={([year = 0, month = 0]) => [YEARS, MONTHS, numbers(1, daysIn(year, month), '日')]}
      start={[date.getFullYear() - FIRST_YEAR, date.getMonth(), date.getDate() - 1]}
      onConfirm={([year = 0, month = 0, day = 0]) => onConfirm(new Date(FIRST_YEAR + year, month, day + 1))}
    />
  );
}

function daysIn(year: number, month: number): number {
  return new Date(FIRST_YEAR + year, month + 1, 0).getDate();
}

function numbers(first: number, last: number, unit: string): string[] {
  return Array.from({ length: last - first + 1 }, (_, index) => `${first + index}${unit}`);
}

const YEARS = numbers(FIRST_YEAR, LAST_YEAR, '年');
const MONTHS = numbers(1, 12, '月');
