const texts = {
  message: 'Estamos verificando tu correo…',
};

export default texts;
