import type en from './en';

export default {
  ContactNetwork: {
    Header: {
      trust: 'Fiabilidad: &&',
      title: 'Crea un grupo para compartir',
      servicePlaceholder: 'Elige el servicio que quieres compartir',
      button: 'Crear grupo',
    },
  },
  FullNetwork: {
    back: 'Servicios anteriores',
    forward: 'Más servicios',
    categories: 'Categorías',
    empty: 'Aquí todavía no hay grupos',
    posts: 'Todos los grupos',
  },
  Home: {
    contactNetwork: 'Grupos de mis contactos',
    fullNetwork: 'Network',
  },
  OnBoarding: {
    Share: {
      joinTitle: 'PARTICIPA EN UN GRUPO',
      joinDescription: 'Únete a un grupo que ya está activo',
      joinButton: 'UNIRME A UN GRUPO',
      createTitle: 'CREA TU GRUPO',
      createDescription:
        'Comparte un servicio tuyo con otras personas y recibe sus cuotas directamente en Mivelo',
      createButton: 'CREAR UN GRUPO',
    },
  },
  PostCardCreateGroup: {
    line1: '¡Han buscado && más de && veces!',
    line2: 'Completa tu grupo en menos de && minutos',
    line2f4u: 'Crea un grupo y accede a la promo &&',
    f4u: '“Gratis para ti”',
    button: 'Crear grupo',
  },
  Search: {
    title: 'Escribe en el buscador el nombre del servicio que quieres encontrar',
    empty: 'No hemos encontrado ningún grupo. Prueba con otro nombre.',
  },
  ServiceNetwork: {
    allPlans: 'Todos los planes',
    plans: 'Planes',
    plansPlaceholder: 'Elige un plan',
    custom: 'Grupos personalizados',
  },
  Services: {
    custom: 'Descubre más',
  },
} satisfies typeof en;
