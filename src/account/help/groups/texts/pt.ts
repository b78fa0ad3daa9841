import type en from './en';

export default {
  PostFaqs: {
    title: 'Perguntas frequentes',
    description: 'Grupos',
    cardPayment: {
      title: 'Pago assim que guardo o cartão?',
      description:
        'Não. Só deixamos o teu cartão pronto. És tu que pagas a primeira quota, quando o admin te tiver aceitado. As seguintes são cobradas automaticamente no teu cartão até saíres do grupo.',
    },
    adminTrust: {
      title: 'Como sei se posso confiar no admin?',
      description:
        'Vê o perfil do admin: mostra o nível de confiança, o que os outros participantes acham e se os dados estão verificados. Quando estiveres no grupo, também podes fazer-lhe perguntas no chat.',
    },
    multipleRequests: {
      title: 'Se pedir para entrar em vários grupos, pago todos?',
      description:
        'Não. Um pedido não custa nada. Só pagas nos grupos que te aceitaram e em que queres mesmo entrar. Podes retirar os outros pedidos na página de cada grupo.',
    },
    accepted: {
      title: 'O que acontece quando o admin me aceita?',
      description:
        'Podes pagar a tua quota na página do grupo, enquanto houver um lugar livre. Passas então a fazer parte do grupo: os dados de acesso ou o convite estão no Vaultlet ou no chat. Se ainda não estiverem lá, escreve ao admin no chat.',
    },
    loseMoney: {
      title: 'Posso perder o meu dinheiro?',
      description:
        'O teu pagamento está protegido. Guardamo-lo durante 25 dias antes de o darmos ao admin. Se o serviço não funcionar e o admin não puder ajudar, pede um reembolso dentro desse prazo.',
    },
    paypal: {
      title: 'Porque não posso pagar com PayPal?',
      description:
        'Cada pagamento tem de ficar a salvo até teres tido acesso ao serviço, e as quotas podem renovar-se sozinhas. Só conseguimos fazê-lo com cartões.',
    },
    adminScam: {
      title: 'O que me protege de fraudes?',
      description:
        'O admin só recebe o dinheiro ao fim de 25 dias e tem de provar quem é antes de o levantar. Paga sempre na Mivelo: ninguém te pode pedir para pagares noutro sítio, e não te poderíamos reembolsar. Se acontecer, avisa-nos.',
    },
  },
} satisfies typeof en;
