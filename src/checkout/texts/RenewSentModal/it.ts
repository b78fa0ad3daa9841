const texts = {
  title: 'Quota rinnovata!',
  description: 'Hai rinnovato la tua partecipazione a &&, il gruppo di &&',
  button: 'Ho capito',
};

export default texts;
