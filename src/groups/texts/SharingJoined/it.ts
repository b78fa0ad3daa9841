const texts = {
  empty: 'Non partecipi ancora a nessun gruppo',
};

export default texts;
