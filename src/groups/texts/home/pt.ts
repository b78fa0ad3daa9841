import type en from './en';

export default {
  ContactNetwork: {
    Header: {
      trust: 'Confiança: &&',
      title: 'Cria um grupo de partilha',
      servicePlaceholder: 'Escolhe o serviço que queres partilhar',
      button: 'Criar grupo',
    },
  },
  FullNetwork: {
    back: 'Serviços anteriores',
    forward: 'Mais serviços',
    categories: 'Categorias',
    empty: 'Aqui ainda não há grupos',
    posts: 'Todos os grupos',
  },
  Home: {
    contactNetwork: 'Grupos dos meus contactos',
    fullNetwork: 'Rede',
  },
  OnBoarding: {
    Share: {
      joinTitle: 'PARTICIPA NUM GRUPO',
      joinDescription: 'Entra num grupo que já está ativo',
      joinButton: 'ENTRAR NUM GRUPO',
      createTitle: 'CRIA O TEU GRUPO',
      createDescription:
        'Partilha um serviço teu com outras pessoas e recebe as quotas diretamente na Mivelo',
      createButton: 'CRIAR UM GRUPO',
    },
  },
  PostCardCreateGroup: {
    line1: 'Procuraram && mais de && vezes!',
    line2: 'Enche o teu grupo em menos de && minutos',
    line2f4u: 'Cria um grupo e acede à promoção &&',
    f4u: '“Grátis para ti”',
    button: 'Criar grupo',
  },
  Search: {
    title: 'Escreve no campo de pesquisa o nome do serviço que queres encontrar',
    empty: 'Nenhum grupo encontrado. Experimenta outro nome.',
  },
  ServiceNetwork: {
    allPlans: 'Todos os planos',
    plans: 'Planos',
    plansPlaceholder: 'Escolhe um plano',
    custom: 'Grupos personalizados',
  },
  Services: {
    custom: 'Descobre mais',
  },
} satisfies typeof en;
