export const navigationTexts = {
  en: { continue: 'Continue', back: 'Back', skip: 'Skip to the content' },
  es: { continue: 'Continúa', back: 'Regresar', skip: 'Ir al contenido' },
  it: { continue: 'Continua', back: 'Indietro', skip: 'Vai al contenuto' },
  pt: { continue: 'Continuar', back: 'Voltar', skip: 'Ir para o conteúdo' },
};
