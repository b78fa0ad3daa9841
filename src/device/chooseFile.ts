/** Time after a press on the page in which a chosen picture may still arrive: iPhones load it from iCloud first. */
const LOAD_MS = 5000;

/**
 * Since Android 14, Chrome and its relatives offer no camera if only images are accepted. Other apps' browsers have
 * choosers of their own, which may not understand the unknown type.
 */
const acceptWithCamera = () =>
  /Android(?!.*(; wv\)|Firefox))/.test(navigator.userAgent) ? 'image/*,android/allowCamera' : 'image/*';

/**
 * Opens the browser's file chooser. Newer Android phones show only the photos, but with `needsCamera` a list of apps,
 * among them the camera. Returns undefined if the user cancels. Call it in the click handler before any `await`:
 * later, browsers ignore the call without an error.
 */
export async function chooseFile(needsCamera = false): Promise<File | undefined> {
  const chooser = document.createElement('input');
  const accept = needsCamera ? acceptWithCamera() : 'image/*';
  Object.assign(chooser, { type: 'file', accept, hidden: true });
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
