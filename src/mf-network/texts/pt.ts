import type en from './en';

export default {
  'carousel-byCategories-streaming': 'Para quem adora TV',
  'carousel-byCategories-music': 'Para quem adora música',
  'carousel-byCategories-software': 'Para quem adora software',
  'carousel-byCategories-gaming': 'Para quem adora jogos',
  'carousel-byCategories-reading': 'Para quem adora ler',
  'carousel-byCategories-security': 'Para quem adora segurança',
  'carousel-byCategories-privacy': 'Para quem adora privacidade',
  'carousel-byCategories-sport': 'Para quem adora desporto',
  'carousel-byCategories-documentary': 'Para quem adora documentários',
  'carousel-byCategories-storage': 'Para quem adora a nuvem',
  'carousel-byCategories-education': 'Para quem adora aprender',
  'carousel-byCategories-photography': 'Para quem adora fotografia',
  'carousel-byCategories-others': 'Outros interesses',
  'carousel-byFriends': 'Sugestões dos teus amigos',
  'carousel-byServiceLikes': 'Com interesses parecidos',
  'carousel-can-like': 'Podes ter interesse',
  'carousel-new-groups': 'Novos grupos',
  'carousel-see-all': 'Ver tudo',
  'notifications-completed-group': 'O grupo está completo e agora não podes enviar pedidos',
  ServiceName: {
    custom: 'Descobre mais',
  },
  SharingCard: {
    'free-availability': 'LUGARES LIVRES',
    frequency: 'POR MÊS',
    frequency_annual: 'POR ANO',
    'frequency-one': 'ESTE MÊS',
    'frequency-one_annual': 'ESTE ANO',
  },
} satisfies typeof en;
