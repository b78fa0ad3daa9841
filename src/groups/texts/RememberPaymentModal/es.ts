const texts = {
  title: 'Pago solicitado',
  description:
    'Hemos enviado un correo para recordar el pago\n\nSi no llega en 48 horas, te aconsejamos quitar a esta persona del grupo con la X que hay junto a su nombre',
  button: 'Entendido',
};

export default texts;
