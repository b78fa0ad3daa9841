const texts = {
  deletedUser: 'Account eliminato',
};

export default texts;
