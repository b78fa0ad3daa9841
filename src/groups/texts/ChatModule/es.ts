const texts = {
  isWriting: '$$ está escribiendo...',
};

export default texts;
