const texts = {
  title: 'Trova altri partecipanti',
  description: 'Condividi il link su Facebook o WhatsApp: il gruppo si riempie molto prima',
  quote:
    'Condivido && su Mivelo!\n\nEntra nel mio gruppo e usa && per soli && al mese.\nPosti liberi: &&. Non aspettare!',
  slots: 'Posti liberi: &&/&&',
  button: { later: 'Più tardi' },
};

export default texts;
