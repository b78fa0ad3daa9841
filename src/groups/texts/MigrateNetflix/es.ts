const texts = {
  title: 'Renueva Netflix',
  Details: {
    description:
      '¡Renovamos los grupos de Netflix! Ha habido cambios importantes: pasa tu grupo a uno de los planes nuevos para que todo os funcione mejor.',
    list: {
      title: 'Solo 3 pasos',
      description_1: 'Pulsa “Continuar”',
      description_2: 'Elige el plan que mejor te va',
      description_3: 'Elige a los participantes que quieres mantener en el grupo',
    },
  },
  SelectPlan: {
    title: 'Elige un plan',
    description: 'Elige el plan que mejor te va',
    maxUser: 'Puestos para participantes: {{totalSlots}}',
    month: 'mes',
    duration: { MONTHLY: 'Suscripción mensual', ANNUAL: 'Suscripción anual' },
  },
  Joiners: {
    description: 'Elige a los participantes',
    chosen: 'Puestos ocupados: {{members}}/{{totalSlots}}. Quien no elijas pierde su puesto en el grupo.',
    button: 'Cambiar de plan',
  },
  LeaveOut: {
    title: '¿Dejar a alguien fuera?',
    description: 'Quien no pasa al plan nuevo pierde su puesto en el grupo:\n&&',
  },
  Success: {
    title: '¡Tu grupo tiene un plan nuevo!',
    description:
      'Lo encuentras en “Creados” con los participantes que has elegido, el precio nuevo y la misma fecha de renovación.',
    button: 'Ir al grupo',
  },
};

export default texts;
