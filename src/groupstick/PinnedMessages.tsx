import { Component, type ReactElement } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { createLatest } from '#/common/utils/createLatest';
import { replacing } from '#/common/utils/secondTap';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Toast } from '#/common/views/widget/Toast';
import { isOnline, watchOnline } from '#/host/network';
import { pageParams } from '#/host/pageUri';
import { NavigatorItem } from '#/navigator/NavigatorItem';
import { UIConfig } from '#/skin/UIConfig';
import { cancelStickMessages, fetchGroupStickMessages } from './api';
import { Selection } from './IMGSCheckImage';
import type { RowActions } from './IMGSMessageCell';
import { IMGSProgressHUD } from './IMGSProgressHUD';
import { NO_PINS, withPins, without, type Pins } from './pins';
import { PinnedRows, type Loading } from './PinnedRows';
import { texts } from './texts';

interface PinnedMessagesProps {
  /** Puts a button in the place of the way back, or that one again. */
  showInHeader: (button?: ReactElement) => void;
}

interface State {
  pins: Pins;
  loading?: Loading;
  /** What the user was told when the last load failed. */
  failure?: string;
  isEdit: boolean;
  /** The ids of the chosen messages. */
  selected: readonly string[];
  isBusy: boolean;
}

/** Until the connection is known the first page counts as on its way. */
const START: State = { pins: NO_PINS, loading: 'refresh', isEdit: false, selected: [], isBusy: false };

/** The pinned messages that one user sees. They are un-pinned one by one, or several at once in the edit mode. */
export class PinnedMessages extends Component<PinnedMessagesProps, State> {
  override state = START;

  private stopWatching?: () => void;
  private hasLeft = false;
  /** Un-pinned since the list was last asked for from its beginning: the answer may still have them. */
  private unpinned: readonly string[] = [];
  /** An answer to an earlier request would put an older list over a newer one. */
  private readonly begin = createLatest();

  override componentDidMount() {
    this.stopWatching = watchOnline(this.hearOfConnection);
  }

  override componentDidUpdate(_props: PinnedMessagesProps, before: State) {
    const { isEdit } = this.state;
    if (isEdit !== before.isEdit) this.props.showInHeader(isEdit ? this.cancelButton : undefined);
  }

  override componentWillUnmount() {
    this.hasLeft = true;
    this.stopWatching?.();
    if (this.state.isEdit) this.props.showInHeader();
  }

  /** The next user hears nothing of what the one before has asked for. */
  private tell(message: string) {
    if (!this.hasLeft) Toast.show(message);
  }

  private hearOfConnection = (online: boolean) => {
    if (!online) this.fail(texts.util.networkError);
    else if (this.state.pins.items.length === 0) void this.fetch('refresh');
    // A next page that did not come is asked for again, as after any other change of the list.
    else this.show((pins) => ({ ...pins }));
  };

  private fail(failure: string) {
    this.setState({ loading: undefined, failure });
    this.tell(failure);
  }

  private load = async (what: Loading) => {
    this.setState({ loading: what });
    if (await isOnline()) await this.fetch(what);
    else this.fail(texts.util.networkError);
  };

  private async fetch(what: Loading) {
    // A class is drawn again for an equal state, too.
    if (this.state.loading !== what) this.setState({ loading: what });
    if (what === 'refresh') this.unpinned = [];
    const offset = what === 'refresh' ? 0 : this.state.pins.taken;
    const isNewest = this.begin();
    const page = await fetchGroupStickMessages(pageParams().convid ?? '', offset);
    if (!isNewest()) return;
    if (!page) return this.fail(texts.messageList.fetchMessagesFailed);
    this.show((pins) => without(withPins(pins, offset, page), this.unpinned));
    this.setState({ loading: undefined });
  }

  /** What has left the list is no longer chosen. Where nothing is left, nothing can be. */
  private show(change: (pins: Pins) => Pins) {
    this.setState((before) => {
      const pins = change(before.pins);
      const ids = new Set(pins.items.map(({ conv_msg_id }) => conv_msg_id));
      const selected = before.selected.filter((id) => ids.has(id));
      return { ...before, pins, selected, failure: undefined, isEdit: before.isEdit && ids.size > 0 };
    });
  }

  private cancelStick = async (ids: readonly string[]) => {
    if (ids.length === 0) return this.tell(texts.messageList.pleaseChooseMessage);
    if (!(await isOnline())) return this.tell(texts.util.networkError);
    if (this.hasLeft) return;
    const isDone = await this.whileBusy(cancelStickMessages(pageParams().convid ?? '', ids));
    if (!isDone) return this.tell(texts.messageList.cancelStickFailed);
    this.unpinned = [...this.unpinned, ...ids];
    this.setState({ selected: [] });
    this.show((pins) => without(pins, ids));
    this.tell(texts.messageList.cancelStickSuccess);
  };

  private whileBusy: RowActions['whileBusy'] = async (work) => {
    this.setState({ isBusy: true });
    try {
      return await work;
    } finally {
      this.setState({ isBusy: false });
    }
  };

  private readonly actions: RowActions = {
    enableEdit: () => this.setState({ isEdit: true }),
    changeSelectStatus: ({ conv_msg_id: id }) =>
      this.setState(({ selected }) => ({
        selected: selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id],
      })),
    deleteMessage: ({ conv_msg_id }) => void this.cancelStick([conv_msg_id]),
    whileBusy: this.whileBusy,
  };

  private readonly cancelButton = (
    <NavigatorItem
      title={texts.util.cancel}
      tintColor={StaticColor.COLOR3}
      style={{ item: styles.cancel, title: styles.cancelText }}
      callback={() => this.setState({ isEdit: false, selected: [] })}
    />
  );

  override render() {
    const { pins, loading, failure, isEdit, selected, isBusy } = this.state;
    return (
      <View style={styles.page}>
        <Selection value={selected}>
          <PinnedRows
            pins={pins}
            loading={loading}
            failure={failure}
            isEdit={isEdit}
            actions={this.actions}
            load={this.load}
          />
        </Selection>
        {isEdit ? (
          <TouchableHighlight
            accessibilityRole="button"
            underlayColor={StaticColor.COLOR7}
            style={styles.editBar}
            // Once they are un-pinned none is chosen.
            onPress={replacing(() => void this.cancelStick(selected))}
          >
            <QZText style={styles.editText}>{texts.messageList.cancelStick}</QZText>
          </TouchableHighlight>
        ) : null}
        {isBusy ? <IMGSProgressHUD /> : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR10 },
  editBar: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44 + UIConfig.HOMEBAR_HEIGHT,
    paddingBottom: UIConfig.HOMEBAR_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: StaticColor.COLOR8,
    backgroundColor: StaticColor.COLOR7,
  },
  editText: { color: StaticColor.COLOR13, fontSize: FontSize.CHARACTER1 },
  cancel: { marginStart: 10 },
  cancelText: { fontSize: FontSize.CHARACTER5, fontWeight: 'normal' },
});
