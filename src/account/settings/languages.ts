/** Languages of the app, each with its native name. */
export const languages = [
  { input: 'English', output: 'en' },
  { input: 'Italiano', output: 'it' },
  { input: 'Español', output: 'es' },
  { input: 'Português', output: 'pt' },
];
