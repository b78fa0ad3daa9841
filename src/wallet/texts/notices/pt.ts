import type en from './en';

const leaving =
  'A instituição que gere os nossos pagamentos vai deixar em breve o teu país. A partir daí, ninguém se poderá registar nem pagar. Os teus grupos ativos ficam suspensos e fecham 25 dias depois do último pagamento.';
const auto = 'Quando todos os teus grupos estiverem fechados, enviamos-te nós o dinheiro da tua Carteira.';
const ask = 'Quando puderes levantar todo o teu dinheiro, pede a transferência com o botão abaixo.';
const note = 'As transferências podem demorar um pouco. Obrigado pela paciência.';
const title = 'A Mivelo vai deixar de estar disponível no teu país';
const link = 'Escreve ao suporte';
const closing = { title, description1: `${leaving}\n\n${auto}`, description2: note, button: 'Percebi', link };
const stop = 'Em breve deixa de haver pagamentos no teu país';

export default {
  AccountWallet: {
    updatedPolicy:
      'O documento não é válido. Carrega outra vez um documento de identificação para verificares a tua conta.',
    Error: {
      header: 'Não conseguimos verificar a tua identidade.\nVê o que falhou:',
      footer: 'Se o erro não for verdadeiro ou se repetir, escreve ao suporte com o botão de ajuda.',
    },
    infoBox: {
      link,
      body: {
        A: `${stop}. ${auto}`,
        B: `${stop}. Podes pedir a transferência do teu dinheiro quando for possível levantá-lo todo.`,
        J: `${stop}. ${auto}`,
        unknown: stop,
      },
    },
    'Must specify two documents of different types': 'São precisos dois documentos de tipos diferentes.',
    'Provided identity information could not be verified': 'Não foi possível confirmar os teus dados.',
    'The address on the document does not match the address on the account':
      'A morada do documento não é a da tua conta.',
    'The dob on the document does not match the dob on the account':
      'A data de nascimento do documento não é a da tua conta.',
    'The name on the document does not match the name on the account':
      'O nome do documento não é o da tua conta.',
    'The document uploaded was invalid and is likely corrupted Please try uploading a new image':
      'O ficheiro não é válido ou está danificado. Carrega outra imagem.',
    'The document has expired': 'O documento expirou.',
    'The document supplied was not readable because it was a copy of the original document':
      'Não se consegue ler: é uma cópia. É preciso o documento original.',
    'The document supplied was not readable because it was grayscale Please upload a color copy instead':
      'Não se consegue ler a preto e branco. Carrega uma foto a cores.',
    'The image supplied was not readable because it was grayscale Please upload a color copy instead':
      'Não se consegue ler a preto e branco. Carrega uma foto a cores.',
    'Scan failed': 'Não foi possível ler o documento.',
    'The image supplied was identified to be fraudulent': 'A imagem parece falsa.',
    'The document is cropped or incomplete': 'O documento está cortado ou incompleto.',
    'The document is missing the issue or expiry date': 'Falta a data de emissão ou de validade.',
    'The image supplied was not a valid document': 'A imagem não é de um documento válido.',
    'The image supplied was damaged or manipulated': 'A imagem está danificada ou retocada.',
    'The document supplied was not readable because the back of the document was not provided':
      'Falta o verso do documento.',
    'The document supplied was not readable It may have been too blurry or not well lit':
      'Não se consegue ler: a foto está desfocada ou com pouca luz.',
    'The image supplied was not readable It may have been too blurry or not well lit':
      'Não se consegue ler: a foto está desfocada ou com pouca luz.',
    'The ID type is not supported': 'Este tipo de documento não é aceite.',
    'The document supplied was not readable because the front of the document was not provided':
      'Falta a frente do documento.',
    'The document type is not supported': 'Este tipo de documento não é aceite.',
  },
  ClosedCountryNotice: {
    A: closing,
    B: { ...closing, description1: `${leaving}\n\n${ask}`, button: 'Pedir transferência' },
    J: closing,
  },
  ForcedPayoutNotice: {
    title: 'Aviso importante',
    description:
      'Estamos a verificar se a tua conta cumpre os Termos de utilização. Entretanto só podes usar a Carteira, verificar a tua conta e levantar o saldo disponível.\n\nAs quotas dos últimos 25 dias estão bloqueadas. Espera pelo fim da verificação.',
    button: 'Percebi',
  },
} satisfies typeof en;
