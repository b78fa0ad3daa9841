/**
 * The files of a browser; on a phone, its camera too. Nothing when the user takes none. Call it in the press itself, before
 * anything is waited for: browsers open no chooser later, and never say so.
 */
export async function chooseFile(): Promise<File | undefined> {
  const chooser = document.createElement('input');
  Object.assign(chooser, { type: 'file', accept: 'image/*', hidden: true });
  document.body.append(chooser);
  await new Promise<unknown>((resolve) => {
    chooser.addEventListener('change', resolve);
    chooser.addEventListener('cancel', resolve);
    chooser.click();
  });
  chooser.remove();
  return chooser.files?.[0];
}
