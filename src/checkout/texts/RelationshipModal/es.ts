const texts = {
  tos: 'He leído las normas para compartir este servicio y las respetaré',
  tosCustom: 'El proveedor de $$ permite compartirlo, y respetaré sus condiciones',
  rules: 'Leer las normas',
};

export default texts;
