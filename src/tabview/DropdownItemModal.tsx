import { Component } from 'react';
import {
  Animated,
  Dimensions,
  Easing,
  Image,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import isEqual from 'lodash/isEqual';
import { createFollowUp } from '#/common/utils/createFollowUp';
import { Grid } from '#/common/views/widget/Grid';
import { ModalWindow } from '#/common/views/widget/ModalWindow';
import { StatusBar } from '#/common/views/widget/StatusBar';
import { Veil } from '#/common/views/widget/Veil';
import { isIOS, NATIVE_DRIVER } from '#/host/platform';
import { ItemDropTab } from './ItemDropTab';
import icUp from './res/ic_up.png';
import type { PagerState } from './tabBar';
import { LangComponent } from './texts';

const TITLE_HEIGHT = 44;
const GAP = 10;
/** More than a phone shows at once. Further ones wait until the panel has opened, which they would delay. */
const FIRST_CHIPS = 48;

export interface DropdownItemModalProps extends Pick<PagerState, 'activeTab' | 'tabs' | 'goToPage'> {
  /** What stays clear above the panel, the status bar of iOS aside. */
  dropdownModalMarginTop: number;
  dropdownTitle: string;
}

interface State {
  visible: boolean;
  /** The way in is over. */
  open: boolean;
  offset: Animated.Value;
  opacity: Animated.Value;
}

/** All tabs of a bar at once, in a panel that drops down below the screen's header. */
export class DropdownItemModal extends Component<DropdownItemModalProps, State> {
  override state: State = {
    visible: false,
    open: false,
    offset: new Animated.Value(0),
    opacity: new Animated.Value(0),
  };

  private readonly followUp = createFollowUp();

  override shouldComponentUpdate(props: DropdownItemModalProps, state: State) {
    if (!this.state.visible || state !== this.state) return true;
    const { goToPage: _next, ...next } = props;
    const { goToPage: _now, ...now } = this.props;
    return !isEqual(next, now);
  }

  show = () => {
    const offset = new Animated.Value(0);
    const opacity = new Animated.Value(0);
    this.setState({ visible: true, open: false, offset, opacity }, () => {
      const common = { toValue: 1, useNativeDriver: NATIVE_DRIVER };
      Animated.parallel([
        Animated.timing(opacity, { ...common, duration: 200, easing: Easing.circle }),
        Animated.timing(offset, { ...common, duration: 150, easing: Easing.linear }),
      ]).start(({ finished }) => finished && this.setState({ open: true }));
    });
  };

  /** `then` runs once the panel is gone. */
  hide = (then?: () => void) => {
    this.setState({ visible: false }, () => this.followUp.set(then));
  };

  private close = () => this.hide();

  private renderChip = (name: string, page: number) => (
    <ItemDropTab
      title={name}
      selected={this.props.activeTab === page}
      onPress={() => this.hide(() => this.props.goToPage(page))}
    />
  );

  override render() {
    const { dropdownModalMarginTop, dropdownTitle, tabs } = this.props;
    const { visible, open, offset, opacity } = this.state;
    const chips = visible ? tabs.slice(0, open ? undefined : FIRST_CHIPS) : [];
    const clear = StatusBar.currentHeight + dropdownModalMarginTop;
    const room = Dimensions.get('window').height - TITLE_HEIGHT - clear;
    const translateY = offset.interpolate({ inputRange: [0, 1], outputRange: [-50, 0] });
    return (
      <ModalWindow visible={visible} onRequestClose={this.close} onDismiss={this.followUp.run}>
        <Veil style={{ height: isIOS() ? clear : dropdownModalMarginTop }} onPress={this.close} />
        <Animated.View style={[styles.panel, { opacity, transform: [{ translateY }] }]}>
          <View style={styles.titleRow}>
            <QZText style={styles.title}>{dropdownTitle}</QZText>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={LangComponent.close}
              style={styles.close}
              onPress={this.close}
            >
              <Image source={icUp} style={styles.arrow} />
            </TouchableOpacity>
          </View>
          <ScrollView showsVerticalScrollIndicator={false} style={{ maxHeight: room }}>
            <Grid
              data={chips}
              itemsPerRow={3}
              columnGap={GAP}
              rowGap={GAP}
              style={styles.grid}
              renderItem={this.renderChip}
            />
          </ScrollView>
        </Animated.View>
        <Veil style={styles.veil} onPress={this.close} />
      </ModalWindow>
    );
  }
}

const styles = StyleSheet.create({
  panel: { backgroundColor: StaticColor.COLOR7 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TITLE_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR8,
  },
  title: { marginStart: GAP, color: StaticColor.COLOR2, fontSize: 14 },
  close: { padding: GAP },
  arrow: { width: 14, height: 8 },
  grid: {
    paddingHorizontal: GAP,
    paddingVertical: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR8,
  },
  veil: { flex: 1, backgroundColor: '#00000066' },
});
