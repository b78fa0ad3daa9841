const texts = {
  title: 'Richiesta accettata',
  description:
    'Nel tuo gruppo comparirà un nuovo partecipante non appena avrà pagato la quota.\n\nLa chat è il posto giusto per salutare e spiegare come funziona il servizio.',
  button: 'Vai alla chat',
};

export default texts;
