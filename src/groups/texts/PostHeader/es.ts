const texts = {
  annual: 'Al año',
  monthly: 'Al mes',
};

export default texts;
