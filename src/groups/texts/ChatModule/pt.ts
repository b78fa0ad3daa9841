const texts = {
  isWriting: '$$ está a escrever...',
};

export default texts;
