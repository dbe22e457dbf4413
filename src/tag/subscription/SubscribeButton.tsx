import { AlertDialog } from '#/common/views/widget/dialog/AlertDialog';
import { goPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import type { Choice } from '../choice/choiceOf';
import { BAR, FootButton } from '../Foot';
import { Lang } from '../texts';
import type { Subscription } from './useSubscription';

const MY_SUBSCRIPTIONS = 'react://com.qz.tov.component.ele-subscription/index';

export interface SubscribeButtonProps {
  subscription: Subscription;
  choice: Choice;
  /** Closes the filter, and goes on once it has gone. */
  hide: (then: () => void) => void;
}

/** Subscribes to what is chosen, or cancels that after a question. */
export function SubscribeButton({ subscription, choice, hide }: SubscribeButtonProps) {
  const { isSubscribed, isSure } = subscription.stateOf(choice);
  const { toCancel } = subscription;
  const isEmpty = choice.ids.length === 0;
  const goMySub = () => void goPage(MY_SUBSCRIPTIONS);
  return (
    <>
      <FootButton
        look={BAR}
        text={isSubscribed ? Lang.cancelSub : Lang.Sub}
        isGrey={isEmpty || !isSure}
        disabled={isEmpty}
        onPress={() => void subscription.press(choice)}
      />
      <AlertDialog
        ref={subscription.limitDialog}
        title={Lang.SubSuccess}
        message={Lang.SubExceed}
        buttonNegative={Lang.SubConfirm}
        buttonPositive={Lang.goMySub}
        // iOS shows a page behind the window that is open.
        onPositive={() => (isIOS() ? hide(goMySub) : goMySub())}
      />
      <AlertDialog
        ref={subscription.cancelDialog}
        title={Lang.cancelSub}
        message={`${Lang.cancelIng}"${toCancel?.names}"${Lang.cancelNoHint}`}
        buttonNegative={Lang.cancel}
        buttonPositive={Lang.SubConfirm}
        onPositive={() => toCancel && void subscription.cancel(toCancel)}
      />
    </>
  );
}
