const texts = {
  postV2: 'Entra nel mio gruppo: dividiamo il prezzo di {{title}}',
  network: 'Condividi su {{network}}',
  copy: 'Copia il link',
  more: 'Altri modi per condividere',
};

export default texts;
