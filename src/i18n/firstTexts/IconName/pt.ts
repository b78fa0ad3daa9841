const texts = {
  back: 'Voltar',
  close: 'Fechar',
  retry: 'Tentar de novo',
  password: 'mostrar ou ocultar a palavra-passe',
  month: 'Mês',
  year: 'Ano',
  previousMonth: 'Mês anterior',
  nextMonth: 'Mês seguinte',
};

export default texts;
