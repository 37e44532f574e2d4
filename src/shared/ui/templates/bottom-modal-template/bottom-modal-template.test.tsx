/*
 * Checks when BottomModalTemplate draws its Modal, which is replaced by a mock that records its
 * props and draws nothing.
 */
import {render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {lightTheme, ThemeProvider} from '../../theme';
import {BottomModalTemplate} from './bottom-modal-template';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables whose names
 * begin with `mock`.
 */
const mockDraw = jest.fn();
jest.mock('./modal', () => ({
  Modal: (props: object) => {
    mockDraw(props);
    return null;
  },
}));

test('a modal costs its page nothing before it first opens, and stays to close with its movement', () => {
  const modal = (isVisible: boolean) => (
    <ThemeProvider theme={lightTheme}>
      <BottomModalTemplate isVisible={isVisible} render={() => <Text>opens it</Text>} />
    </ThemeProvider>
  );
  const {rerender} = render(modal(false));
  expect(screen.getByText('opens it')).toBeTruthy();
  expect(mockDraw).not.toHaveBeenCalled();
  rerender(modal(true));
  // Closing must still draw the modal, now with isVisible false; unmounting it would cut its
  // movement short.
  rerender(modal(false));
  expect(mockDraw).toHaveBeenLastCalledWith(expect.objectContaining({isVisible: false}));
});
