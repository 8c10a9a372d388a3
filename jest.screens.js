/* global expect */
if (expect.getState().testPath.endsWith('.tsx')) {
  const { configure, render } = require('@testing-library/react-native');
  const { createElement } = require('react');

  // Long, because screens wait for the responses of a real server, also on a busy machine. Only a test that
  // fails takes this time.
  configure({ asyncUtilTimeout: 20_000 });

  // When a check of an element fails, Jest prints the element. Printing everything below it takes seconds, and
  // `waitFor` repeats the check often. So print only its name.
  const { UNSAFE_root: element, unmount } = render(createElement('any'));
  Object.getPrototypeOf(element).toJSON = function describe() {
    return `<${this.type.name ?? this.type}> ${this.props.accessibilityLabel ?? ''}`;
  };
  unmount();
}
