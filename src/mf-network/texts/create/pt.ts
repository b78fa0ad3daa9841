/*
 * Portuguese texts for creating a group and for the titles of service categories. They are
 * compared with the type of the English texts, which checks keys and value types but not the
 * wording.
 */
import type en from './en';

/**
 * `custom.prefix` and `custom.suffix` read on as "Ou cria um" + "grupo personalizado", so a new
 * noun in one may need another article in the other.
 */
export default {
  Create: {
    title: 'Escolhe um serviço',
    search: 'Que serviço partilhas?',
    customGroup: 'Criar um grupo personalizado',
    customGroupDescription: 'O teu serviço não está na lista? Partilha-o num grupo personalizado.',
    createGroup: 'Criar o grupo',
    noResult: {
      title: 'Nenhum serviço encontrado',
      body: 'Vê se o escreveste bem ou experimenta outro nome.',
    },
    custom: {
      title: 'Grupo personalizado',
      prefix: 'Ou cria um',
      suffix: 'grupo personalizado',
    },
  },
  ServiceCategoryTitle: {
    teamwork: 'Trabalho em equipa',
    software: 'Software',
    streaming: 'Streaming',
    music: 'Música',
    sport: 'Desporto',
    productivity: 'Produtividade',
    gaming: 'Videojogos',
    reading: 'Leitura',
    security: 'Segurança',
    privacy: 'Privacidade',
    storage: 'Nuvem',
    education: 'Formação',
    documentary: 'Documentários',
    entertainment: 'Entretenimento',
    photography: 'Fotografia',
    bundle: 'Pacotes',
    other: 'Outra coisa',
  },
} satisfies typeof en;
