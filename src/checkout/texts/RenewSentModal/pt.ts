const texts = {
  title: 'Quota renovada!',
  description: 'Renovaste a tua participação em &&, o grupo de &&',
  button: 'Percebi',
};

export default texts;
