export const languages = [
  { input: 'English', output: 'en' },
  { input: 'Italiano', output: 'it' },
  { input: 'Español', output: 'es' },
  { input: 'Português', output: 'pt' },
];
