const texts = {
  title: '{{fullname}} te ha invitado a su grupo',
  shareMonthly: 'Comparte el coste de',
  monthly: 'Al mes',
  freeSlot: 'Puestos libres',
  outOfFive: '<h1>{{free}}</h1> de {{total}}',
  vaultlet: 'Vaultlet',
  accessInformation: 'Datos de acceso guardados',
  members: 'Participantes: {{count}}',
  signUp: 'Regístrate y entra en el grupo',
  howItWorks: 'Descubre cómo funciona',
  invalidLink: 'El enlace de invitación no es válido',
};

export default texts;
