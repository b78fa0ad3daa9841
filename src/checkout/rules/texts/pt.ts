import type en from './en';

export default {
  Rules: {
    title: 'Regras de partilha',
    scope: 'Com quem podes partilhar',
    mode: 'Como se partilha',
    scopes: {
      household:
        'O plano é para pessoas que vivem juntas. Cada participante usa-o só para si e não o passa a mais ninguém.',
      family:
        'O plano é para os membros de um grupo familiar, tal como o fornecedor o define. Cada pessoa tem o seu próprio lugar.',
      licence:
        'A licença cobre um certo número de dispositivos. O admin partilha-a com pessoas de confiança, e cada uma usa só os dispositivos combinados.',
    },
    modes: {
      profiles:
        'O admin guarda os dados de acesso no Vaultlet, e cada pessoa usa o seu próprio perfil. Não mudes a palavra-passe nem mexas nos perfis das outras pessoas.',
      invitation:
        'O admin convida-te para o plano, e entras com a tua própria conta. Nenhuma palavra-passe é partilhada.',
      installation: 'O admin dá-te acesso através do Vaultlet, e instalas a app nos teus dispositivos.',
    },
  },
} satisfies typeof en;
