import type en from './en';

export default {
  OnBoardSavings: {
    discoverSaving: 'Descobre quanto poupas',
    savingTitle: 'Ao partilhares o custo de {{services}}, vais poupar:',
    ofSaving: 'de poupança por ano!',
  },
  OnBoardServices: {
    welcomeTitle: 'Damos-te as boas-vindas',
    title: 'Escolhe os serviços que já usas ou que gostavas de usar',
    skip: 'Saltar',
  },
  OnBoardSharing: {
    title: 'Começa a partilhar',
    joinGroup: 'Entra num grupo',
    joinGroupDescription: 'Usa as subscrições que a comunidade oferece e partilha o custo',
    join: 'Entrar agora',
    shareSubscription: 'Partilha uma subscrição',
    shareSubscriptionDescription: 'Cria o teu próprio grupo e partilha o custo do serviço com a comunidade',
    create: 'Criar o meu grupo',
  },
} satisfies typeof en;
