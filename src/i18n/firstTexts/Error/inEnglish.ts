/** What some languages leave in English. */
const texts = {
  Generic: {
    SomethingWrongNew: 'Oops something went wrong, please try later: {{error}}',
  },
};

export default texts;
