const texts = {
  title: 'Não percas as mensagens importantes!',
  description: 'Carrega em “Permitir”, no canto superior esquerdo, para receberes as mensagens em tempo real',
  onPhone: 'Carrega em “Permitir” para receberes as mensagens em tempo real',
  asks: 'pretende',
  question: 'Mostrar notificações',
  allow: 'Permitir',
  block: 'Bloquear',
};

export default texts;
