import type { TextProps } from 'react-native';
import { htmlRuns } from './htmlRuns';
import { RunsText } from './RunsText';

export interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string;
}

/** One text out of marked up text. Its links are words like others. */
export const HtmlText = ({ html, ...props }: HtmlTextProps) => <RunsText runs={htmlRuns(html)} {...props} />;
