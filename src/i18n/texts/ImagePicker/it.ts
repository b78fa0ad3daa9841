const texts = {
  title: 'Scegli un’immagine',
  library: 'Dalle tue foto',
  camera: 'Scatta una foto',
  cancel: 'Annulla',
};

export default texts;
