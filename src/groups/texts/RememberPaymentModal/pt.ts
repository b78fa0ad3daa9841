const texts = {
  title: 'Pagamento pedido',
  description:
    'Enviámos um email a lembrar o pagamento\n\nSe não chegar em 48 horas, aconselhamos-te a remover esta pessoa com o X ao lado do nome',
  button: 'Percebi',
};

export default texts;
