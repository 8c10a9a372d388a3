/*
 * Renders an input with changing values and errors, and checks which texts reach the system's
 * announcement function.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { LabeledTextInput } from '../inputs/LabeledTextInput';

// Announcements are made only on iOS, so the platform is fixed for this test.
jest.mock('~/platform/device', () => ({ onIOS: true }));

test('on an iPhone, an error is read when it appears or changes, and not again while the user types', () => {
  const read = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const draw = (value: string, error?: string) => (
    <LabeledTextInput label="Calle" value={value} error={error} />
  );
  const { rerender } = render(draw(''));
  expect(read).not.toHaveBeenCalled();
  rerender(draw('', 'Falta la calle'));
  // Only the value differs from the render before, so the error must not be read again.
  rerender(draw('1', 'Falta la calle'));
  rerender(draw('1', 'Solo el nombre'));
  rerender(draw('Sarmiento'));
  expect(read.mock.calls.map(([text]) => text)).toEqual(['Falta la calle', 'Solo el nombre']);
});
