const texts = {
  title: 'Estás en buenas manos',
  management: {
    start: 'Pagos seguros: $$',
    end: {
      true: 'pagas en Mivelo, y los datos de tu tarjeta se quedan con el proveedor de pagos',
      false: 'no pagas nada hasta que el admin te acepte',
    },
  },
  assurance: {
    start: 'Garantía: $$',
    end: 'si el servicio no funciona, puedes pedir un reembolso',
  },
  effort: {
    start: 'Sin compromiso: $$',
    end: 'deja el grupo cuando quieras',
  },
};

export default texts;
