const texts = {
  Share: {
    joinTitle: 'PARTICIPA NUM GRUPO',
    joinDescription: 'Entra num grupo que já está ativo',
    joinButton: 'ENTRAR NUM GRUPO',
    createTitle: 'CRIA O TEU GRUPO',
    createDescription: 'Partilha um serviço teu com outras pessoas e recebe as quotas diretamente na Mivelo',
    createButton: 'CRIAR UM GRUPO',
  },
};

export default texts;
