import bookCover from '../res/bg1.png';
import { CardRow, type ClassicCardProps } from './CardRow';
import { Details, type DetailsProps } from './Details';

export interface ElCardTempEProps extends ClassicCardProps, Omit<DetailsProps, 'small' | 'children'> {
  defaultCover?: number;
}

/** The classic card of a community or a questionnaire. */
export function ElCardTempE({
  style,
  cover,
  defaultCover = bookCover,
  title,
  intent,
  ...details
}: ElCardTempEProps) {
  return (
    <CardRow {...{ style, cover, defaultCover, title, intent }}>
      <Details {...details} />
    </CardRow>
  );
}
