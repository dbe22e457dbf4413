// Tests run as on iOS, which tells when a modal window has gone. The toolkit's stand-in does not.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { createElement, useEffect, useRef } = require('react');
  const { default: Modal } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal');
  function TellingModal(props) {
    const { visible, onDismiss } = props;
    const wasVisible = useRef(false);
    useEffect(() => {
      if (wasVisible.current && !visible) onDismiss?.();
      wasVisible.current = visible;
    }, [visible, onDismiss]);
    return createElement(Modal, props);
  }
  return { __esModule: true, default: TellingModal };
});
