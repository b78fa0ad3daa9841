const texts = {
  headerTrustV2: '{{trust}}% di affidabilità',
};

export default texts;
