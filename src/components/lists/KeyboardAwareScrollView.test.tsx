/*
 * Plays the keyboard's opening and closing to a mounted scroll view and checks that closing
 * scrolls to the top only when the reset is enabled.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, type ScrollView } from 'react-native';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

test.each([
  { resets: true, times: 1 },
  { resets: false, times: 0 },
])('closing the keyboard goes back to the top: $resets', ({ resets, times }) => {
  const ref = createRef<ScrollView>();
  render(<KeyboardAwareScrollView ref={ref} enableResetScrollToCoords={resets} />);
  const scrollTo = jest.spyOn(ref.current!, 'scrollTo').mockClear();
  // The keyboard has to open first, because the view reacts to a change from shown to hidden.
  act(() => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { height: 300 } }));
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => DeviceEventEmitter.emit('keyboardWillHide'));
  expect(scrollTo).toHaveBeenCalledTimes(times);
});
