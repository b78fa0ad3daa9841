/** Time after a press on the page in which a chosen picture may still arrive: iPhones load it from iCloud first. */
const LOAD_MS = 5000;

/**
 * Opens the browser's file chooser, which includes the camera on phones. Returns undefined if the user
 * cancels. Call it in the click handler before any `await`: later, browsers ignore the call without an error.
 */
export async function chooseFile(): Promise<File | undefined> {
  const chooser = document.createElement('input');
  Object.assign(chooser, { type: 'file', accept: 'image/*', hidden: true });
  document.body.append(chooser);
  await new Promise<unknown>((resolve) => {
    chooser.addEventListener('change', resolve);
    chooser.addEventListener('cancel', resolve);
    chooser.click();
    // Chrome has "cancel" from version 113 on. The page can't be pressed while the chooser is open.
    const endSoon = () => setTimeout(resolve, LOAD_MS);
    window.addEventListener('pointerdown', endSoon, { once: true, capture: true });
  });
  chooser.remove();
  return chooser.files?.[0];
}
