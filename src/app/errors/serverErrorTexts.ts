export const serverErrorTexts = {
  en: {
    description: 'Something went wrong on our side.',
    try: 'Close this message to load the page again.',
  },
  es: {
    description: 'Algo ha fallado por nuestra parte.',
    try: 'Cierra este mensaje para volver a cargar la página.',
  },
  it: {
    description: 'C’è un problema da parte nostra.',
    try: 'Chiudi questo messaggio per ricaricare la pagina.',
  },
  pt: {
    description: 'Algo correu mal do nosso lado.',
    try: 'Fecha esta mensagem para carregar a página de novo.',
  },
};
