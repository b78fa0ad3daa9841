export const navigationTexts = {
  en: { continue: 'Continue', back: 'Back' },
  es: { continue: 'Continúa', back: 'Regresar' },
  it: { continue: 'Continua', back: 'Indietro' },
  pt: { continue: 'Continuar', back: 'Voltar' },
};
