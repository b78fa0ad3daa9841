const texts = {
  title: 'Encuentra más participantes',
  description: 'Comparte el enlace en Facebook o WhatsApp: así el grupo se llena mucho antes',
  quote:
    '¡Comparto && en Mivelo!\n\nÚnete a mi grupo y ten && por solo && al mes.\nPuestos libres: &&. ¡No esperes más!',
  slots: 'Puestos libres: &&/&&',
  button: { later: 'Más tarde' },
};

export default texts;
