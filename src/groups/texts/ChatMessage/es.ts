const texts = {
  deletedUser: 'Cuenta eliminada',
};

export default texts;
