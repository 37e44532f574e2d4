/*
 * Checks how the email and the newsletter consent hold each other on the profile page. The page is
 * rendered with a consent given, and its save button is caught from setSubmitButton and pressed
 * through its props.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {AccountUpdate} from './account-update';

const open = () => {
  const onSubmit = jest.fn();
  let button: ReactElement<{onPress: () => void}> | undefined;
  render(
    <AccountUpdate
      isFormLoading={false}
      isDataSending={false}
      onDeleteProfile={jest.fn()}
      onSubmit={onSubmit}
      setSubmitButton={element => {
        // Replaced at each call, so submit presses the latest button and not the first one.
        button = element as typeof button;
      }}
      userData={{firstName: 'Анна', lastName: 'Петрова', email: 'a@b.ru', isMarketingConsentPermitted: true}}
    />,
  );
  return {onSubmit, submit: () => act(async () => button?.props.onPress())};
};

test('without an e-mail address there is no consent to newsletters', async () => {
  const {onSubmit, submit} = open();
  fireEvent.changeText(screen.getByLabelText('Email'), '');
  await submit();
  expect(onSubmit.mock.calls[0][0]).toMatchObject({email: '', isMarketingConsentPermitted: false});

  // The email is still empty, so giving the consent back makes the second submit fail, and the
  // number of calls stays at one.
  fireEvent.press(screen.getByRole('checkbox'));
  await submit();
  await waitFor(() => screen.getByText('Данное поле обязательно для заполнения'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
