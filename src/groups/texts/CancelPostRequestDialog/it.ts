const texts = {
  title: 'Ritira la richiesta',
  description: 'Se confermi, ritiri la tua richiesta di entrare in questo gruppo',
};

export default texts;
