/** What some languages leave in English. */
const texts = {
  headerTrustV2: '{{trust}}% Reliability',
};

export default texts;
