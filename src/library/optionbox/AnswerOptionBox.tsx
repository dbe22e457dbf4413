import { OptionBox, type OptionBoxProps } from './OptionBox';

const FIRST_LETTER = 'A'.charCodeAt(0);

/** The answers to a question, with the letters that they go by. */
export function AnswerOptionBox({ options, ...box }: OptionBoxProps) {
  return (
    <OptionBox
      {...box}
      options={options.map((answer, index) => `${String.fromCharCode(FIRST_LETTER + index)}. ${answer}`)}
    />
  );
}
