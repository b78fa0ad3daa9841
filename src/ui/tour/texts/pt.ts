import type en from './en';

export default {
  Tutorial: {
    buttonBack: 'Voltar',
    buttonNext: 'Continuar',
    createNetflixTitle: 'Escolhe o teu serviço',
    createNetflixContent: 'Pagas algum destes? Partilha-o, e cada participante paga a sua parte.',
    createCustomTitle: 'Outra coisa?',
    createCustomContent: 'Também podes partilhar qualquer outro serviço, se o fornecedor o permitir.',
    networkTitle: 'Esta é a Rede',
    networkContent:
      'Cada cartão é um grupo criado por outra pessoa na Mivelo.\nToca num para veres os detalhes.',
    postJoinTitle: 'O grupo',
    postJoinContent: 'Aqui vês todos os detalhes do grupo.\nToca no botão para enviares um pedido ao admin.',
    vaultletPostRow: {
      title: {
        admin: 'Vaultlet',
        joiner: 'Vaultlet',
      },
      content: {
        admin: 'É o lugar seguro onde podes guardar os dados de acesso do serviço',
        joiner: 'É o lugar seguro onde vês os dados de acesso do serviço, assim que o admin te der acesso',
      },
    },
  },
} satisfies typeof en;
