const texts = {
  title: 'Tus solicitudes',
  description: 'Aquí ves quién quiere unirse a tu grupo',
};

export default texts;
