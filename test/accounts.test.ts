/*
 * Plays the account pages in a browser against a simulated world, from registration and signing in
 * to a forgotten password, the profile and its deletion. A journey acts through texts and roles
 * that a user would find, and then reads the outcome from the world's cloud: its codes, sessions,
 * users and the requests it was asked. Refusals, captchas and lost answers are arranged on that
 * same world before the step that has to meet them, so the order of these lines matters. Waiting
 * for a text often serves to make sure that the cloud has acted before its state is read.
 */
import type {Page} from 'playwright-core';
import type {World} from '../home/world';
import {journey} from './journey';
import {loseAnswer} from './lose-answer';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {SLOW_MS, slowDown} from './slow-down';
import {until} from './until';

// By role, since the screens below the one on top are still in the page.
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});

/**
 * The button sits inside an iframe, which locators of the page itself do not search, hence the
 * frame locator.
 */
const solveCaptcha = async (page: Page) => {
  await page.getByText('SmartCaptcha').waitFor();
  await page.frameLocator('iframe').getByRole('button', {name: 'Я не робот'}).click();
};

/**
 * Types key by key, so the field formats the number as it grows. It adds to what is already there
 * and toggles the checkbox, so callers empty a filled field first and call this while the box is
 * unticked.
 */
const enterPhone = async (page: Page, phone: string) => {
  await field(page, 'Номер телефона').pressSequentially(phone);
  await page.getByRole('checkbox').click();
};

journey(
  'somebody signs up, mistypes the code, and the text message brings the right one',
  async ({page, home}) => {
    const {cloud, phone} = home.world;
    await press(page, 'Регистрация');
    await enterPhone(page, '9990000001');
    await press(page, 'Далее');

    // The codes are read once, just below, so the page that follows the request has to be there
    // first. Of the number 9990000001 it shows the last two digits, 01.
    await page.getByText('на указанный вами номер **01').waitFor();
    const [sent] = cloud.codes;
    // Picks a code that is certainly wrong: 1111, or 2222 if 1111 happens to be the right one.
    await field(page, 'Одноразовый код').fill(sent?.otp === '1111' ? '2222' : '1111');
    await page.getByText('Код введен неверно. Осталось 2 попытки').waitFor();
    // Nothing is typed after this: the message alone has to bring the journey to the password
    // page.
    phone.receiveSms(`Ваш код: ${sent?.otp}`);

    await page.getByPlaceholder('Придумайте пароль').fill('kettle1');
    await page.getByPlaceholder('Повторите пароль').fill('kettle1');
    await press(page, 'Далее');
    await field(page, 'Имя').fill('Олег');
    await field(page, 'Фамилия').fill('Смирнов');
    await field(page, 'Email').fill('oleg@example.com');
    await press(page, 'Зарегистрироваться');

    // The last user is read next, so the form has to be gone first. Before that, the last one
    // could still be somebody else.
    await page.getByText('Укажите ваши данные').waitFor({state: 'detached'});
    const user = home.world.users.at(-1);
    expect(user).toMatchObject({
      phoneNumber: '79990000001',
      password: 'kettle1',
      profile: {firstName: 'Олег'},
    });
    expect(cloud.sessions).toMatchObject([{user}]);
  },
);

journey('a digit of the phone number is corrected in its place', async ({page, home}) => {
  const number = field(page, 'Номер телефона');
  const pressKeys = async (...keys: string[]) => {
    for (const key of keys) await number.press(key);
  };
  await press(page, 'Регистрация');
  await enterPhone(page, '9991234567');
  // Eight steps from the start put the caret behind the 2 of (999) 123-45-67. Backspace removes
  // that 2 and the 0 takes its place, which makes ten digits again, so the 5 finds no room.
  await pressKeys('Home', ...Array(8).fill('ArrowRight'), 'Backspace', '0', '5');
  expect(await number.inputValue()).toBe('(999) 103-45-67'); // the 5 was one too many
  // The caret passes the 3 and the dash behind it. One Backspace is spent on the dash and the
  // other on the 3, and then the 8 goes in: 103 becomes 108.
  await pressKeys('ArrowRight', 'ArrowRight', 'Backspace', 'Backspace', '8');
  expect(await number.inputValue()).toBe('(999) 108-45-67');
  // Forwards it is the same: one Delete is spent on the dash, the next removes the 4, and the 9
  // replaces it. The cloud gets the ten digits with a 7 in front.
  await pressKeys('Delete', 'Delete', '9');
  await press(page, 'Далее');
  await page.getByText('Введите код из СМС').waitFor();
  expect(home.world.cloud.codes).toMatchObject([{phoneNumber: '79991089567'}]);
});

journey('number and code may be pasted with words, and a digit too many sends nothing', async at => {
  const {page, home} = at;
  const {cloud} = home.world;
  await press(page, 'Регистрация');
  // These two digits must not survive the paste: the cloud is expected to get 79990000001, the
  // whole number from the text, without the 12 before it.
  await enterPhone(page, '12');
  await field(page, 'Номер телефона').press('End');
  await page.keyboard.insertText('мой тел. +7 (999) 000-00-01, Олег');
  await press(page, 'Далее');
  const code = field(page, 'Одноразовый код');
  const paste = async (text: string) => {
    await code.press('ControlOrMeta+a');
    await page.keyboard.insertText(text);
  };
  await code.waitFor();
  const [sent] = cloud.codes;
  expect(sent?.phoneNumber).toBe('79990000001');
  // Four digits with spaces among them still count as a full code, which is sent at once and costs
  // one of the tries.
  await paste(sent?.otp === '1111' ? ' 22 22' : ' 11 11');
  await page.getByText('Осталось 2 попытки').waitFor();
  // A 3 is added at the front and another at the end, so the field is offered more than four
  // digits. The count of two confirmations below proves that this sent nothing.
  await code.press('Home');
  await code.press('3');
  await code.press('End');
  await code.press('3');
  // The date and time put eight digits before the code, so taking the first four would send 0301
  // and not the code.
  await page.keyboard.insertText(`Регистрация 03.01 в 10:20. Ваш код: ${sent?.otp}`); // behind the wrong one
  const password = page.getByPlaceholder('Придумайте пароль');
  await password.waitFor();
  const tries = cloud.asked.filter(request => request === 'POST /v1/registration/confirmation');
  expect(tries).toHaveLength(2);
  expect(await password.getAttribute('passwordrules')).toMatch(/allowed: lower, upper, digit;$/); // for the browser's own
});

journey('the cloud wants a captcha before it lets somebody in', async ({page, home}) => {
  const {cloud, user} = home.world;
  cloud.isCaptchaAsked = true;
  // Users are stored with the leading 7, as in 79001234567, while the field takes the ten digits
  // after it.
  await enterPhone(page, user.phoneNumber.slice(1));
  await page.getByPlaceholder('Пароль', {exact: true}).fill(user.password);
  await page.keyboard.press('Enter');

  await solveCaptcha(page);
  await page.getByPlaceholder('Пароль', {exact: true}).waitFor({state: 'detached'});
  expect(cloud.sessions).toMatchObject([{user}]);
  // One request is turned down for want of a captcha, and the second follows once it is solved,
  // without another press on the form.
  expect(cloud.asked.filter(request => request === 'POST /v1/login')).toHaveLength(2);
});

journey('a forgotten password is replaced, and the new one opens the account', async ({page, home}) => {
  const {cloud, user} = home.world;
  // Without a pause between codes, the button that sends another one can be pressed right away.
  cloud.otp.resendTimeout = 0;
  await press(page, 'Восстановление пароля');
  await enterPhone(page, user.phoneNumber.slice(1));
  await press(page, 'Далее');
  await page.getByText('Введите код из СМС').waitFor();
  // No other code comes: the first still serves.
  cloud.answerNext('POST /v1/access-recovery', 418);
  await press(page, 'Отправить код ещё раз');
  await page.getByText('Произошла ошибка, повторите позже.').waitFor();
  // Looks up the newest code at the time of the call, so the same helper enters the first code
  // here and the second one later.
  const enterCode = () => field(page, 'Одноразовый код').fill(cloud.codes.at(-1)?.otp ?? '');
  await enterCode();
  await page.getByPlaceholder('Придумайте пароль').waitFor();
  await press(page, 'Назад');
  await says(page, 'Этот код уже использован. Запросите новый код.');
  cloud.isCaptchaAsked = true;
  await press(page, 'Отправить код ещё раз');
  await solveCaptcha(page);
  // The helper takes the newest code, so the second has to exist before it runs again. Otherwise
  // it would enter the used one once more.
  await until(page, () => cloud.codes.length === 2);
  await page.getByText('Этот код уже использован').waitFor({state: 'detached'});
  cloud.isCaptchaAsked = false;
  await enterCode();

  await page.getByPlaceholder('Придумайте пароль').fill('samovar7');
  await page.getByPlaceholder('Повторите пароль').fill('samovar7');
  // The refusal is queued for one request. The same press is then repeated without filling the
  // fields again, which works only if both passwords are still in them.
  cloud.answerNext('POST /v1/access-recovery/completion', 401);
  await press(page, 'Далее');
  await says(page, 'Произошла ошибка, повторите позже.');
  await press(page, 'Далее'); // a refusal that is about no session has emptied nothing
  await page.getByText('Пароль изменен').waitFor();
  await page.goBack(); // not into the form that has served

  // The number is still there.
  await page.getByRole('checkbox').click();
  await page.getByPlaceholder('Пароль', {exact: true}).fill('samovar7');
  await press(page, 'Войти');
  await page.getByPlaceholder('Пароль', {exact: true}).waitFor({state: 'detached'});
  expect(cloud.sessions).toMatchObject([{user}]);
});

journey(
  'a number that is taken leads to signing in, one that is unknown to another try',
  async ({page, home}) => {
    const {cloud, user} = home.world;
    cloud.otp.resendTimeout = 0;
    const number = field(page, 'Номер телефона');
    const confirm = async () => {
      await press(page, 'Далее');
      await page.getByText('Введите код из СМС').waitFor();
      await field(page, 'Одноразовый код').fill(cloud.codes.at(-1)?.otp ?? '');
    };
    await press(page, 'Регистрация');
    await enterPhone(page, user.phoneNumber.slice(1));
    await confirm();
    await says(page, 'Аккаунт с этим номером уже создан');
    await page.goBack(); // only its buttons lead on
    await press(page, 'Авторизоваться');
    expect(await number.inputValue()).toBe('(900) 123-45-67');

    await press(page, 'Восстановление пароля');
    // The taken number was carried over to this page, and typing would add to it.
    await number.fill('');
    await enterPhone(page, '9990000002');
    await confirm();
    await page.getByText('Мы не нашли аккаунт').waitFor();
    await press(page, 'Использовать другой номер');
    // Waits for an unticked box, because enterPhone clicks it blindly and would untick one that
    // was still ticked.
    await page.getByRole('checkbox', {checked: false}).waitFor();
    expect(await number.inputValue()).toBe('');

    // Eleven digits with a leading 8: the 8 is dropped, and (999) 000-00-03 remains, as the last
    // check of this journey shows.
    await enterPhone(page, '89990000003');
    await confirm();
    await press(page, 'Зарегистрироваться');
    await says(page, 'Регистрация');
    // The number came along to the registration page but the consent did not, so the box is ticked
    // without typing anything.
    await page.getByRole('checkbox').click();
    await press(page, 'Далее');
    await page.getByText('Введите код из СМС').waitFor();
    await press(page, 'Назад');
    await says(page, 'Регистрация');
    expect(await number.inputValue()).toBe('(999) 000-00-03');
  },
);

journey(
  'a profile that the cloud could not give yet is waited for, and keeps what it holds',
  async ({page, home}) => {
    const {cloud, user} = home.world;
    await signIn(page, user);
    // Put in place after signing in, so that the fifteen seconds before the page asks again can be
    // skipped further down.
    await page.clock.install();
    cloud.answerNext('GET /v1/profile', 503);
    await press(page, 'Настройки');
    await press(page, 'Настройки профиля');
    await page.getByText('Произошла ошибка, повторите позже.').waitFor();
    // No fields may be offered while the profile is unknown. Saving from empty ones could wipe the
    // middle name and the address, which are checked at the end.
    expect(await page.getByRole('textbox').count()).toBe(0);

    await page.clock.fastForward(15_000);
    await field(page, 'Имя').fill('Мария');
    await press(page, 'Сохранить');
    await page.getByText('Данные профиля изменены').waitFor();
    expect(user.profile).toMatchObject({
      firstName: 'Мария',
      middleName: 'Ивановна',
      email: 'anna@example.com',
    });
  },
);

journey('what the cloud knows of a new user fills the form, and nobody else’s', async ({page, home}) => {
  const {cloud} = home.world;
  const signUp = async (phone: string, externalProfile?: object) => {
    // This prepared answer replaces the cloud's own check, so the code 1234 typed below needs no
    // match. Without externalProfile the cloud knows nothing of the person.
    const answer = {registrationToken: phone, externalProfile};
    cloud.answerNext('POST /v1/registration/confirmation', 200, answer);
    await press(page, 'Регистрация');
    await field(page, 'Номер телефона').fill('');
    await enterPhone(page, phone);
    await press(page, 'Далее');
    await field(page, 'Одноразовый код').fill('1234');
    await page.getByPlaceholder('Придумайте пароль').fill('kettle1');
    await page.getByPlaceholder('Повторите пароль').fill('kettle1');
    await press(page, 'Далее');
    const names = ['Имя', 'Отчество (не обязательно)', 'Email'];
    return Promise.all(names.map(name => field(page, name).inputValue()));
  };
  const known = {firstName: 'Олег', lastName: 'Смирнов', middleName: null, email: 'oleg@example.com'};
  expect(await signUp('9990000001', known)).toEqual(['Олег', '', 'oleg@example.com']);

  // Four steps lead back from the form through password, code and number to the page where
  // registration starts. The second sign-up thus runs in the same session of the app, where
  // leftovers of the first would show.
  for (let screen = 0; screen < 4; screen += 1) await press(page, 'Назад');
  expect(await signUp('9990000002')).toEqual(['', '', '']);
});

journey(
  'who leaves an account page while the cloud is slow stays where they went, and a code may come before its answer',
  async ({page, home}) => {
    const {cloud, phone, user} = home.world;
    const number = field(page, 'Номер телефона');
    // Takes the last such button, since the screens below stay in the page, and presses it twice
    // to see that a slow answer does not let a second request through.
    const next = () => page.getByRole('button', {name: 'Далее'}).last().dblclick();
    cloud.otp.resendTimeout = 0;
    await slowDown(page);
    await press(page, 'Регистрация');
    await enterPhone(page, '9990000001');
    await next();
    await press(page, 'Назад');
    await press(page, 'Восстановление пароля');
    await number.fill('');
    await number.pressSequentially(user.phoneNumber.slice(1));
    // By now the answer to the abandoned registration has had time to arrive. It must neither move
    // the user on nor touch the number typed since.
    await page.waitForTimeout(SLOW_MS);
    expect(await number.inputValue()).toBe('(900) 123-45-67');
    expect(cloud.codes).toHaveLength(1);

    await page.getByRole('checkbox').click();
    await next();
    await press(page, 'Отправить код ещё раз');
    // One code came from the abandoned registration, one from the recovery and one from asking
    // again, so the newest is at index 2. Its message is delivered while the answer may still be
    // on its way.
    await until(page, () => cloud.codes.length === 3);
    phone.receiveSms(`Ваш код: ${cloud.codes[2]?.otp}`);
    await page.getByPlaceholder('Придумайте пароль').fill('samovar7');
    await page.getByPlaceholder('Повторите пароль').fill('samovar7');
    await next();
    // Pressed while the change of password is under way. The result is still shown, and the double
    // press has sent one completion.
    await press(page, 'Назад');
    await says(page, 'Пароль изменен');
    const changes = cloud.asked.filter(request => request === 'POST /v1/access-recovery/completion');
    expect(changes).toHaveLength(1);
  },
);

journey(
  'an account is said to be deleted once the cloud has taken it, and not before',
  async ({page, home}) => {
    const {cloud, user} = home.world;
    await signIn(page, user);
    await press(page, 'Настройки');
    await press(page, 'Настройки профиля');
    const remove = async () => {
      await press(page, 'Удалить аккаунт');
      await page.getByRole('alertdialog').getByRole('button', {name: 'Удалить'}).click();
    };
    // Queued for one request, so the first attempt fails and the second, made with the same
    // helper, reaches the cloud itself.
    cloud.answerNext('DELETE /v1/profile', 422);
    await remove();
    await says(page, 'Ошибка удаления профиля. Попробуйте ещё раз.');
    expect(await page.getByText('Готово').count()).toBe(0);

    await remove();
    await says(page, 'Аккаунт удалится через 6 месяцев без активности');
    // Success marks the user as leaving and does not remove them from the world.
    expect(user.isLeaving).toBe(true);
    await press(page, 'OK');
    await page.getByPlaceholder('Пароль', {exact: true}).waitFor();
  },
);

/** The answer to the first request that brings the password is lost. */
const choosePassword = async (page: Page, {cloud}: World, flow: string, phone: string) => {
  // Has to be in place before the password is sent. In the recovery the last press below sends it;
  // in a registration the form with the name comes in between, so there the answer is lost after
  // the button in signUp.
  await loseAnswer(page, '**/completion');
  await press(page, flow);
  await enterPhone(page, phone);
  await press(page, 'Далее');
  await page.getByText('Введите код из СМС').waitFor();
  await field(page, 'Одноразовый код').fill(cloud.codes.at(-1)?.otp ?? '');
  await page.getByPlaceholder('Придумайте пароль').fill('kettle1');
  await page.getByPlaceholder('Повторите пароль').fill('kettle1');
  await press(page, 'Далее');
};

const signUp = async (page: Page, world: World) => {
  await choosePassword(page, world, 'Регистрация', '9990000002');
  await field(page, 'Имя').fill('Олег');
  await field(page, 'Фамилия').fill('Смирнов');
  await field(page, 'Email').fill('oleg@example.com');
  await press(page, 'Зарегистрироваться');
};

journey('who chose a password gets in with it, though the answer to that was lost', async at => {
  const {page, home} = at;
  const {cloud, users, user} = home.world;
  await choosePassword(page, home.world, 'Восстановление пароля', user.phoneNumber.slice(1));
  await says(page, 'Произошла ошибка, повторите позже.');
  await press(page, 'Далее');
  await page.getByText('Пароль изменен').waitFor();
  // Polled and not checked at once, since a session may still be open when the text appears. The
  // recovery ends without one.
  await until(page, () => cloud.sessions.length === 0);
  expect(user.password).toBe('kettle1');

  // A second phone with its own page, but in the same world, so the users and sessions of the
  // first part are still there.
  const other = await at.openPhone();
  await signUp(other, home.world);
  await says(other, 'Произошла ошибка, повторите позже.');
  await press(other, 'Зарегистрироваться');
  await other.getByText('Укажите ваши данные').waitFor({state: 'detached'});
  // Compares identity: the newest session has to belong to the very user object that was added
  // last, not to one that looks the same.
  expect(cloud.sessions.at(-1)?.user).toBe(users.at(-1));
});

journey('if the cloud wants a captcha for that, the sign-in page has it', async at => {
  const {page, home} = at;
  const {cloud, users, user} = home.world;
  // Takes its own page, since it serves both phones. It ends by switching the captcha off, so the
  // second phone can get through its registration, and the journey switches it on again before the
  // retry.
  const signInThere = async (page: Page) => {
    await says(page, 'Войдите с новым паролем');
    await page.getByRole('checkbox').click();
    await page.getByPlaceholder('Пароль', {exact: true}).fill('kettle1');
    await press(page, 'Войти');
    await solveCaptcha(page);
    await page.getByPlaceholder('Пароль', {exact: true}).waitFor({state: 'detached'});
    cloud.isCaptchaAsked = false;
  };
  await choosePassword(page, home.world, 'Восстановление пароля', user.phoneNumber.slice(1));
  await says(page, 'Произошла ошибка, повторите позже.');
  // Switched on only after the first answer was lost. Earlier, the captcha could have stopped the
  // request for a code, which is not what this journey is about.
  cloud.isCaptchaAsked = true;
  await press(page, 'Далее');
  await signInThere(page);
  expect(cloud.sessions).toMatchObject([{user}]);

  const other = await at.openPhone();
  await signUp(other, home.world);
  await says(other, 'Произошла ошибка, повторите позже.');
  cloud.isCaptchaAsked = true;
  await press(other, 'Зарегистрироваться');
  await signInThere(other);
  expect(cloud.sessions.at(-1)?.user).toBe(users.at(-1));
});
