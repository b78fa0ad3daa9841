const texts = {
  annual: 'Por ano',
  monthly: 'Por mês',
};

export default texts;
