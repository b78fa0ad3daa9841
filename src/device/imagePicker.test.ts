import { expect, it, vi } from 'vitest';
import { chooseFile } from './chooseFile';
import { isNoImagePicked, isSizeLimitExceeded, isUserCancelled, pickImage } from './imagePicker';

async function choose(file?: File) {
  const chooser = await vi.waitFor(() => {
    const input = document.querySelector<HTMLInputElement>('input[type="file"]');
    if (!input) throw new Error('No chooser');
    return input;
  });
  Object.defineProperty(chooser, 'files', { value: [file] });
  chooser.dispatchEvent(new Event(file ? 'change' : 'cancel'));
}

it.each([
  ['image/jpeg', 'image.jpeg', 'image/jpg'],
  ['image/png', 'image.png', 'image/png'],
])('converts an %s to a file', async (chosenType, name, type) => {
  const picking = pickImage();
  await choose(new File(['abc'], 'holiday', { type: chosenType }));
  const { file, base64 } = await picking;
  expect([file.name, file.type, await file.text()]).toEqual([name, type, 'abc']);
  expect(base64).toBe(`data:${chosenType};base64,${btoa('abc')}`);
});

it('distinguishes cancelling from other failures', async () => {
  const picking = pickImage().catch((reason) => reason);
  await choose();
  const failure = await picking;
  expect(
    [isUserCancelled, isNoImagePicked, isSizeLimitExceeded].map((predicate) => predicate(failure)),
  ).toEqual([true, false, false]);
  expect(isUserCancelled(undefined)).toBe(false);
});

const ANDROID = 'Mozilla/5.0 (Linux; Android 14; Pixel 8';
it.each([
  ['Chrome on Android', `${ANDROID}) AppleWebKit/537.36 Chrome/126.0.0.0 Mobile Safari/537.36`, true],
  ['the browser of another app', `${ANDROID}; wv) AppleWebKit/537.36 Chrome/126.0.0.0 Mobile`, false],
  ['Firefox', 'Mozilla/5.0 (Android 14; Mobile; rv:127.0) Gecko/127.0 Firefox/127.0', false],
])(
  'asks for the camera in %s only if it would be missing otherwise',
  async (_browser, userAgent, isAsked) => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
    const choice = chooseFile(true);
    const accepted = document.querySelector<HTMLInputElement>('input[type="file"]')?.accept;
    await choose();
    await choice;
    expect(accepted).toBe(isAsked ? 'image/*,android/allowCamera' : 'image/*');
  },
);

it('ends soon after a press on the page in browsers that do not report cancelling', async () => {
  const press = () => document.body.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  vi.useFakeTimers();
  const cancelledChoice = chooseFile();
  press();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await cancelledChoice).toBeUndefined();

  // iPhones close the chooser before they have loaded the picture.
  const fileChoice = chooseFile();
  press();
  const file = new File(['x'], 'x.png');
  await choose(file);
  expect(await fileChoice).toBe(file);
  vi.useRealTimers();
});
