import { useState } from 'react';
import { Modal as BrowserModal, type ModalProps } from 'react-native-web';

/** That of react-native-web listens for all events even while it is closed. So it is built when it first opens. */
export default function Modal({ visible = true, ...props }: ModalProps) {
  const [wasOpen, setWasOpen] = useState(visible);
  if (visible && !wasOpen) setWasOpen(true);
  return wasOpen ? <BrowserModal {...props} visible={visible} /> : null;
}
