const texts = {
  Errors: {
    state: 'Esta cidade não fica no estado que escolheste',
  },
};

export default texts;
