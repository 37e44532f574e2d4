/*
 * Writes to the support with attachments and follows the message through each obstacle: text too
 * short, files too large, a cloud that fails once. The page is watched for file dialogs that open
 * too late, and files are handed over through the browser's own chooser. At the end the request
 * held by the cloud is compared with what was typed and attached.
 */
import {Buffer} from 'node:buffer';
import type {Page} from 'playwright-core';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

/** Safari opens a dialog for files only while the press is dealt with. One that comes later fails the journey. */
const noteLateDialogs = (page: Page) =>
  page.evaluate(() => {
    let isPressed = false;
    // Listens in the capture phase on the window, so it hears a press before the page's own
    // handlers do. A file input that such a handler clicks sends a nested click through the same
    // listener, while isPressed is still true.
    addEventListener(
      'click',
      ({target}) => {
        const isDialog = target instanceof HTMLInputElement && target.type === 'file';
        // The check comes before the flag is set, otherwise the click on the input would count as
        // its own press.
        if (isDialog && !isPressed) console.error('The dialog opens after the press');
        isPressed = true;
        // A timer runs after the current event has been dealt with, so the flag covers what the
        // handlers do directly and nothing they put off.
        setTimeout(() => {
          isPressed = false;
        });
      },
      true,
    );
  });

const attach = async (page: Page, sizes: number[]) => {
  // The chooser is awaited from before the press, because the event may fire during it.
  const choice = page.waitForEvent('filechooser');
  await press(page, 'Прикрепить документ');
  // The index keeps names apart when sizes repeat: sizes 5 and 5 give 5-0.png and 5-1.png.
  const files = sizes.map((size, index) => ({
    name: `${size}-${index}.png`,
    mimeType: 'image/png',
    buffer: Buffer.alloc(size),
  }));
  await (await choice).setFiles(files);
  await says(page, files.at(-1)?.name ?? '');
};

journey(
  'the support is written to with pictures, once they are small enough and the cloud takes them',
  async ({page, home}) => {
    const {user, cloud} = home.world;
    await signIn(page, user);
    await press(page, 'Настройки');
    await press(page, 'Техническая поддержка');
    const text = page.getByRole('textbox', {name: 'Текст обращения'});
    await text.fill('Чайник');
    await press(page, 'Отправить');
    await says(page, 'Поле должно содержать не менее 20 символов');
    // The spaces at both ends must be gone from the text that the cloud receives.
    await text.fill('  Чайник не греет воду выше сорока градусов ');

    await noteLateDialogs(page);
    // 10485750 and 11 bytes make 10485761, one byte above the limit of 10485760.
    await attach(page, [10 * 1024 * 1024 - 10, 11]);
    await press(page, 'Отправить');
    await says(page, 'Общий размер вложений не должен превышать 10 мб.');
    await press(page, 'Удалить 11-1.png');
    // With the 11 bytes removed, 10485750 + 1 + 2 + 3 + 4 is exactly 10485760, which must still be
    // accepted. Five files are also the point at which the button for more disappears.
    await attach(page, [1, 2, 3, 4]);
    await page.getByRole('button', {name: 'Прикрепить документ'}).waitFor({state: 'detached'});

    cloud.answerNext('POST /v1/feedback', 500);
    await press(page, 'Отправить');
    // The text and the files are not entered again, so the form has to keep them through the
    // failure.
    await press(page, 'Попробовать снова');
    await press(page, 'Отправить');
    await says(page, 'Обращение отправлено');
    const [request] = cloud.supportRequests;
    expect(request).toMatchObject({
      email: 'anna@example.com',
      text: 'Чайник не греет воду выше сорока градусов',
    });
    expect(request?.attachments.map(({size, type}) => [size, type])).toEqual(
      [10 * 1024 * 1024 - 10, 1, 2, 3, 4].map(size => [size, 'image/png']),
    );
    await press(page, 'Закрыть');
    await says(page, 'Мой дом');
    expect(cloud.supportRequests).toHaveLength(1);

    // Changed behind the app's back, after it has already shown the older address. The form must
    // open with the new one.
    user.profile.email = 'new@example.com'; // on another phone
    await press(page, 'Настройки');
    await press(page, 'Техническая поддержка');
    await text.waitFor();
    expect(await page.getByLabel('Email').inputValue()).toBe('new@example.com');
  },
);
