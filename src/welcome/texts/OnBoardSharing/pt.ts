const texts = {
  title: 'Começa a partilhar',
  joinGroup: 'Entra num grupo',
  joinGroupDescription: 'Usa as subscrições que a comunidade oferece e partilha o custo',
  join: 'Entrar agora',
  shareSubscription: 'Partilha uma subscrição',
  shareSubscriptionDescription: 'Cria o teu próprio grupo e partilha o custo do serviço com a comunidade',
  create: 'Criar o meu grupo',
};

export default texts;
