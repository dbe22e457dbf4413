import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { createLatest } from '#/common/utils/createLatest';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ModalWindow } from '#/common/views/widget/ModalWindow';
import { Veil } from '#/common/views/widget/Veil';
import type { UserLimit } from '../api';
import { LangComponent } from '../texts';
import { AppLimitComponent } from './AppLimitComponent';
import { askVerdict, componentOf, heldVerdict } from './verdicts';

export interface GateHandle {
  /** Opens the page address, or says why not. */
  show: (address: string) => void;
  _hideMode: () => void;
}

export interface ElLimitLoadingProps {
  ref?: Ref<GateHandle>;
  /** Opens an address that is let through. */
  gopageClick?: (address: string) => void;
  defaultVisible?: boolean;
}

/** The gate before the pages of other components, which may be too busy for more people. */
export function ElLimitLoading({ ref, gopageClick, defaultVisible = false }: ElLimitLoadingProps) {
  const [dialog, setDialog] = useState<'waiting' | UserLimit | undefined>(
    defaultVisible ? 'waiting' : undefined,
  );
  const hide = () => setDialog(undefined);

  // Of several addresses that wait for an answer only the newest opens, and none after the page has gone.
  const [begin] = useState(createLatest);
  useEffect(() => () => void begin(), [begin]);
  const show = (address: string) => {
    const isNewest = begin();
    const apply = (limit: UserLimit | undefined) => {
      if (!isNewest()) return;
      if (!limit) return hide();
      if (!limit.is_allow) return setDialog(limit);
      hide();
      gopageClick?.(address);
    };

    const componentId = componentOf(address);
    if (!componentId) return apply({ is_allow: true });
    const held = heldVerdict(componentId);
    if (held) return apply(held);
    setDialog('waiting');
    void askVerdict(componentId).then(apply);
  };
  useImperativeHandle(ref, () => ({ show, _hideMode: hide }));

  return (
    <ModalWindow visible={dialog !== undefined} content={dialog} onRequestClose={hide}>
      <Veil style={styles.page} onPress={hide}>
        {dialog === 'waiting' ? (
          <Veil style={styles.waiting}>
            <ActivityIndicator
              size="large"
              color={StaticColor.COLOR14}
              accessibilityLabel={LangComponent.loading}
            />
          </Veil>
        ) : dialog ? (
          <AppLimitComponent content={dialog.error_msg} dismissFunc={hide} />
        ) : null}
      </Veil>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  waiting: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 100,
    borderRadius: 8,
    backgroundColor: StaticColor.COLOR7,
  },
});
