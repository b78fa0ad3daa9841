const texts = {
  deletedUser: 'Conta eliminada',
};

export default texts;
