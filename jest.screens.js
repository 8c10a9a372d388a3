/* global expect */
if (expect.getState().testPath.endsWith('.tsx')) {
  const { configure, render } = require('@testing-library/react-native');
  const { createElement } = require('react');

  // Screens wait for the answers of a real server, also on a busy machine. Only a test that fails waits that long.
  configure({ asyncUtilTimeout: 20_000 });

  // An element that fails a check is described: with all that hangs on it that takes seconds, and `waitFor` tries often.
  const { UNSAFE_root: element, unmount } = render(createElement('any'));
  Object.getPrototypeOf(element).toJSON = function describe() {
    return `<${this.type.name ?? this.type}> ${this.props.accessibilityLabel ?? ''}`;
  };
  unmount();
}
