/*
 * Spanish texts for creating a group: choosing a service, the custom group alternative and the
 * category titles. The English import is type-only, so it checks the shape without loading the
 * English texts.
 */
import type en from './en';

/**
 * `custom.prefix` and `custom.suffix` are two halves of one sentence, "O crea un" + "grupo
 * personalizado", with no space at the join. Reword them together.
 */
export default {
  Create: {
    title: 'Elige un servicio',
    search: '¿Qué servicio compartes?',
    customGroup: 'Crear un grupo personalizado',
    customGroupDescription: '¿Tu servicio no está en la lista? Compártelo en un grupo personalizado.',
    createGroup: 'Crear el grupo',
    noResult: {
      title: 'Ningún servicio encontrado',
      body: 'Revisa cómo lo has escrito o prueba con otro nombre.',
    },
    custom: {
      title: 'Grupo personalizado',
      prefix: 'O crea un',
      suffix: 'grupo personalizado',
    },
  },
  ServiceCategoryTitle: {
    teamwork: 'Trabajo en equipo',
    software: 'Software',
    streaming: 'Streaming',
    music: 'Música',
    sport: 'Deporte',
    productivity: 'Productividad',
    gaming: 'Videojuegos',
    reading: 'Lectura',
    security: 'Seguridad',
    privacy: 'Privacidad',
    storage: 'Nube',
    education: 'Formación',
    documentary: 'Documentales',
    entertainment: 'Entretenimiento',
    photography: 'Fotografía',
    bundle: 'Paquetes',
    other: 'Otra cosa',
  },
} satisfies typeof en;
