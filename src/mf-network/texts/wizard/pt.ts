import type en from './en';

export default {
  Create: {
    group: 'Criar um grupo',
    created: 'Grupo criado',
    continue: 'Continuar',
    confirm: 'Confirmar',
    save: 'Guardar',
    skip: 'Saltar',
    cancel: 'Cancelar',
    back: 'Voltar',
    createGroup: 'Criar o grupo',
    groupCreated: 'O teu grupo está aberto!',
    customCreated: 'O teu grupo está criado!',
    customChecked: 'Revemos cada grupo personalizado antes de os outros poderem entrar.',
    visibilityNotUpdatable: 'Este serviço não pode ser partilhado num grupo público',
    free4ever:
      'Grátis para ti: o grupo dá-te {{money}} por mês e, depois de 30 dias completo, pagamos nós a tua quota por tempo limitado',
    free4ever_annual:
      'Grátis para ti: o grupo dá-te {{money}} por ano e, depois de 30 dias completo, pagamos nós a tua quota por tempo limitado',
    custom: {
      title: 'Grupo personalizado',
    },
    plan: {
      title: 'Que plano partilhas?',
      MONTHLY: 'Paga-se todos os meses',
      ANNUAL: 'Paga-se todos os anos',
      maxUser_one: 'Mais uma pessoa',
      maxUser_other: 'Até mais {{count}} pessoas',
      month: 'mês',
      year: 'ano',
    },
    information: {
      title: 'Fala-nos do teu grupo',
      titleInput: 'Nome do grupo',
      description: 'O que partilhas, e como?',
      category: {
        placeholder: 'Categoria',
        input: {
          entertainment: 'Entretenimento',
          teamwork: 'Trabalho em equipa',
          software: 'Software',
          gaming: 'Videojogos',
        },
      },
    },
    customPlan: {
      title: 'Quanto custa toda a subscrição?',
      amount: 'Preço de toda a subscrição',
      monthly: 'Por mês',
      annual: 'Por ano',
      Error: {
        price: 'O preço não pode passar de {{money}}',
      },
      description: {
        title: 'Como se paga?',
        body: 'Todos os meses. O preço de uma subscrição anual é dividido em 12 partes.',
      },
    },
    slot: {
      title: 'Quantos lugares ofereces?',
      receive: 'Recebes',
      fewer: 'Menos um lugar',
      more: 'Mais um lugar',
      suggestion: {
        title: 'Um conselho',
        devices: 'Vê quantos dispositivos podem usar {{name}} ao mesmo tempo.',
        body_one:
          '{{name}} tem lugar para mais uma pessoa. Vê quantos dispositivos o podem usar ao mesmo tempo.',
        body_other:
          '{{name}} tem lugar para mais {{count}} pessoas. Vê quantos dispositivos o podem usar ao mesmo tempo.',
      },
    },
    relation: {
      title: 'Para quem é o grupo?',
      input: {
        placeholder: 'Relação',
        friend: 'Amigos',
        family: 'Família',
        colleague: 'Colegas',
        household: 'Quem vive comigo',
      },
      description: {
        title: 'Porque perguntamos?',
        body: 'Muitos serviços só podem ser partilhados com certas pessoas. Quem pede para entrar diz de onde te conhece.',
      },
    },
    visibility: {
      title: 'Quem pode encontrar o teu grupo?',
      private: 'Privado',
      public: 'Público',
      info: 'Podes mudar isto mais tarde',
      description: {
        title: 'Qual é a diferença?',
        body: 'Qualquer pessoa pode encontrar um grupo público na Mivelo. Num privado só entra quem tu convidas.',
      },
    },
    validation: {
      recap: {
        title: 'Em resumo',
        body1_one: 'Partilhas com outra pessoa',
        body1_other: 'Partilhas com outras {{count}} pessoas',
        body2: 'Recebes {{money}} por mês',
        body2_annual: 'Recebes {{money}} por ano',
      },
      rules: {
        title: 'Regras do grupo',
        body1_one: 'Além de ti, há lugar para uma pessoa',
        body1_other: 'Além de ti, há lugar para {{count}} pessoas',
        body2: {
          family: 'É para a tua família',
          roommate: 'É para quem vive contigo',
          friend: 'É para os teus amigos',
          teammate: 'É para os teus colegas',
        },
      },
      request: 'Pessoas que convidas',
      auto: 'Aceites automaticamente',
      manual: 'Aceites por mim',
      confirm: 'Li os termos de serviço de {{name}} e vou cumpri-los',
    },
    message: {
      title: 'Escreve a primeira mensagem',
      body: 'Dá as boas-vindas a quem entra e explica como funciona o grupo.',
      input: 'A tua mensagem',
      send: 'Enviar',
      later: 'Mais tarde',
      error: 'Não conseguimos enviar a tua mensagem. Tenta de novo.',
      look: 'Ver o chat',
      unanswered: 'Não sabemos se a tua mensagem chegou. Vê no chat do grupo antes de a enviares outra vez.',
    },
    upload: {
      title: 'Escolhe a capa',
      body: 'Uma imagem que mostre o que partilhas',
      image: 'Carregar uma imagem',
      body2: 'Ou escolhe uma destas',
      picture: 'Imagem {{number}}',
      library: 'Das tuas fotos',
      camera: 'Tirar uma foto',
      failed: 'Não conseguimos usar esta imagem. Experimenta outra.',
      size: 'Esta imagem é demasiado grande. Experimenta outra.',
      notImage: 'Só dá com imagens JPEG ou PNG. Experimenta outra.',
      denied: 'A Mivelo não pode usar a câmara nem as fotos. Permite-o nas definições do telemóvel.',
      sure: 'Usar esta imagem?',
    },
    customUpload: {
      title: 'Personaliza o grupo',
      change: 'Mudar a imagem',
      error: 'Não conseguimos guardar. Tenta de novo.',
      cover: {
        label: 'Imagem de capa',
        placeholder: 'Escolhe uma imagem',
      },
      description: {
        label: 'Descrição',
        placeholder: 'O que partilhas, e como?',
      },
    },
    finish: {
      title: 'Já podes partilhar {{name}} com outras pessoas',
      toApprove: 'Estamos a rever {{name}}. Assim que for aprovado:',
      notification: 'Aceita ou recusa os pedidos para entrar',
      message: 'Fala com os participantes no chat',
      renewal: 'Vê quem pagou e pede as renovações',
      goGroup: 'Ir para o grupo',
    },
    publish: {
      error: 'Não conseguimos criar o teu grupo. Tenta de novo.',
      allSlots: 'Tens os meses grátis se ofereceres os {{count}} lugares. Carrega de novo para o fazer.',
      DUPLICATE_SHARE: 'Já partilhas este serviço num grupo teu',
      USER_NOT_AUTHORIZED: 'De momento não podes criar grupos. Contacta o suporte.',
      SERVICE_NOT_ALLOWED: 'De momento este serviço não pode ser partilhado',
      INVALID_TITLE: 'Dá outro nome ao grupo',
      INVALID_DESCRIPTION: 'Muda a descrição do grupo',
      INVALID_PRICE: 'Verifica o preço',
    },
  },
} satisfies typeof en;
