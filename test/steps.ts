import { act, fireEvent, screen } from '@testing-library/react-native';

/** Lets faked time pass, and what it brings be drawn. */
export const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

export const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
