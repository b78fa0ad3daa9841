/** Every name that a city of Italy may go by. Loaded when a form first needs them. */
export async function loadItalianPlaces(): Promise<string[]> {
  const { municipalities, otherPlaces } = await import('./italianPlaces');
  const names = municipalities.split('\n');
  return [...names, ...names.map((name) => `Comune di ${name}`), ...otherPlaces.split('\n')];
}
