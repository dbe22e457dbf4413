import { act } from '@testing-library/react-native';

/** Lets time pass, by fake timers, and all that is due until then happen. */
export const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
