/** What some languages leave in English. */
const texts = {
  'NavBar.items.help': 'Faqs',
};

export default texts;
