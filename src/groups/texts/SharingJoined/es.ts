const texts = {
  empty: 'Todavía no participas en ningún grupo',
};

export default texts;
