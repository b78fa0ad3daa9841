const texts = {
  message: 'Ops, sembra esserci un problema di connessione',
};

export default texts;
