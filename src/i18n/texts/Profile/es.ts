const texts = {
  headerTrustV2: '{{trust}}% de fiabilidad',
};

export default texts;
