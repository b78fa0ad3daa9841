/** All accepted names of Italian cities. Lazy-loaded because of the size of the list. */
export async function loadItalianPlaces(): Promise<string[]> {
  const { municipalities, otherPlaces } = await import('./italianPlaces');
  const names = municipalities.split('\n');
  return [...names, ...names.map((name) => `Comune di ${name}`), ...otherPlaces.split('\n')];
}
