const texts = {
  title: 'Quitar del grupo',
  description:
    'Si continúas, esta persona saldrá de tu grupo cuando caduque la última cuota que ha pagado &&',
};

export default texts;
