const texts = {
  button: 'Ho capito',
  description: 'Complimenti! Hai ricevuto un coupon di && per iniziare a condividere.',
  title: 'Un regalo per te!',
};

export default texts;
