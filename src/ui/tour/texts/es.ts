import type en from './en';

export default {
  Tutorial: {
    buttonBack: 'Volver',
    buttonNext: 'Continuar',
    createNetflixTitle: 'Elige tu servicio',
    createNetflixContent: '¿Pagas alguno de estos? Compártelo, y cada participante pagará su parte.',
    createCustomTitle: '¿Otra cosa?',
    createCustomContent: 'También puedes compartir cualquier otro servicio, si su proveedor lo permite.',
    networkTitle: 'Esta es la Network',
    networkContent:
      'Cada tarjeta es un grupo que ha creado otra persona en Mivelo.\nToca una para ver los detalles.',
    postJoinTitle: 'El grupo',
    postJoinContent:
      'Aquí ves todos los detalles del grupo.\nToca el botón para enviar al admin una solicitud.',
    vaultletPostRow: {
      title: {
        admin: 'Vaultlet',
        joiner: 'Vaultlet',
      },
      content: {
        admin: 'Es el lugar seguro donde puedes guardar los datos de acceso del servicio',
        joiner:
          'Es el lugar seguro donde verás los datos de acceso del servicio, en cuanto el admin te los muestre',
      },
    },
  },
} satisfies typeof en;
