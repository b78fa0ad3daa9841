const texts = {
  title0: '¡Ya estás dentro!',
  description0: 'Tu cuota está pagada. Saluda al admin en el chat del grupo.',
  title1: 'Consigue el acceso',
  description1: 'El admin te da el acceso, en el grupo o en el chat.',
  title2: '¿Algo no funciona?',
  description2: 'Escribe primero al admin. Si no se arregla, puedes pedir un reembolso.',
  button: 'Siguiente',
  buttonEnd: 'Listo',
};

export default texts;
