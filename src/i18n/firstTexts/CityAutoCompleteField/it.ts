const texts = {
  Errors: {
    state: 'Questa città non si trova nello Stato che hai scelto',
  },
};

export default texts;
