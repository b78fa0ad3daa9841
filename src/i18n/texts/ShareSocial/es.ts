const texts = {
  postV2: 'Únete a mi grupo y compartimos el precio de {{title}}',
  network: 'Compartir en {{network}}',
  copy: 'Copiar el enlace',
  more: 'Otras formas de compartir',
};

export default texts;
