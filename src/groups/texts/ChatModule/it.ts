const texts = {
  isWriting: '$$ sta scrivendo...',
};

export default texts;
