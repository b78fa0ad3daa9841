const texts = {
  title: '¿Quieres salir del grupo?',
  description:
    'Podrás usar el servicio hasta el &&. Después saldrás del grupo y no pagarás ninguna cuota más\n\nSi te corresponde un reembolso, pídelo antes del && en la sección Reembolsos de tu Wallet',
};

export default texts;
