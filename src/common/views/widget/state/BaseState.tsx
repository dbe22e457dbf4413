import { Component } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { sameIn } from '#/common/utils/sameIn';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { StatePanel } from './StatePanel';

export interface BaseStateProps {
  type?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
  icon?: number;
  title?: string | null;
  message?: string | null;
  buttonText?: string | null;
  showButton?: boolean;
  /** A new operation alone does not redraw the panel: give one that looks at the present when it is called. */
  action?: (event: unknown) => void;
}

const looksSame = sameIn<BaseStateProps>('style', 'icon', 'title', 'message', 'buttonText', 'showButton');

/** The panel of a page that has nothing to show. Where the heading is blank, the message takes its place. */
export class BaseState extends Component<BaseStateProps> {
  static defaultProps: BaseStateProps = { type: 'large', title: '暂无数据', showButton: false };

  override shouldComponentUpdate(next: BaseStateProps) {
    return !looksSame(this.props, next);
  }

  override render() {
    const { type, style, icon, title, message, buttonText, showButton, action } = this.props;
    const [heading, line] = [title, message].filter(hasText);
    return (
      <StatePanel
        look={type === 'small' ? SMALL : LARGE}
        picture={icon}
        title={heading}
        message={line}
        buttonText={showButton ? buttonText?.trim() : undefined}
        onPress={action}
        style={[styles.panel, style]}
      />
    );
  }
}

function hasText(text: string | null | undefined): text is string {
  return Boolean(text?.trim());
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 40 },
  largePicture: { width: 120, height: 120 },
  smallPicture: { width: 84, height: 84 },
  title: { marginTop: 20, color: StaticColor.COLOR1, fontSize: FontSize.CHARACTER5 },
  message: { marginTop: 12, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  button: {
    minWidth: 100,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: StaticColor.COLOR14,
  },
  largeButton: { height: 42, marginTop: 90 },
  smallButton: { height: 32, marginTop: 20 },
  largeButtonText: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER4 },
  smallButtonText: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER5 },
});

const LARGE = {
  picture: styles.largePicture,
  title: styles.title,
  message: styles.message,
  button: [styles.button, styles.largeButton],
  buttonText: styles.largeButtonText,
};

const SMALL = {
  ...LARGE,
  picture: styles.smallPicture,
  button: [styles.button, styles.smallButton],
  buttonText: styles.smallButtonText,
};
