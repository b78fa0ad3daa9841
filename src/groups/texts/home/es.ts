import type en from './en';

export default {
  FullNetwork: {
    back: 'Servicios anteriores',
    forward: 'Más servicios',
    categories: 'Categorías',
    empty: 'Aquí todavía no hay grupos',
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
