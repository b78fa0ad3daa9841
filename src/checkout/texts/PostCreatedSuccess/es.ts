const texts = {
  title: '¡Tu grupo ya está publicado!',
  description: 'Ahora eres admin de un grupo y puedes compartir tu cuenta && con otras personas',
  listOne: 'La gente encuentra tu grupo y pide unirse',
  listTwo: 'Recibes un aviso y eliges a quién aceptar',
  listThree: 'Pagan, y el dinero llega a tu Wallet',
  button: 'Ir al grupo',
};

export default texts;
