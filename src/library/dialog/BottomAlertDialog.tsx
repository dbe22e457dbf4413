import { AlertDialog, type AlertDialogProps } from '#/common/views/widget/dialog/AlertDialog';

/** Asks for a confirmation along the window's lower edge. */
export function BottomAlertDialog(props: Omit<AlertDialogProps, 'atBottom'>) {
  return <AlertDialog {...props} atBottom />;
}
