import { Component } from 'react';
import type { ScreenProps } from '#/navigator/types';

/** The base of the screens that are made from pages. */
export class BaseScreen<Props extends ScreenProps = ScreenProps> extends Component<Props> {}
