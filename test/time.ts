import { act } from '@testing-library/react-native';

export const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Lets time pass in steps: screens come and go at the end of each. */
export async function pass(seconds: number) {
  for (let i = 0; i < seconds; i++) await wait(1000);
}
