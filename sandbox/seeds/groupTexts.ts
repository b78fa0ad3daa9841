/** `taken` is the number of members. */
type GroupText = [planId: number, title: string, description: string, taken: number];

/** Additional groups by market, in its language. No case refers to them. */
export const groupTexts: Record<string, GroupText[]> = {
  IT: [
    [141, 'Documentari la sera', 'CuriosityStream in inglese con sottotitoli. Tre profili, qualità HD.', 1],
    [
      32,
      'Spotify Family, posti liberi',
      'Serve lo stesso indirizzo per tutti, ve lo mando appena entrate. Invito inviato in giornata.',
      3,
    ],
    [
      91,
      'Office 365 Family fino a marzo',
      'Un tera di spazio a testa e tutti i programmi. Rinnovo annuale, ricevuta disponibile.',
      2,
    ],
    [
      111,
      'NordVPN per viaggiare',
      'Lo uso quando sono all’estero. Due dispositivi a testa e nessuno si pesta i piedi.',
      0,
    ],
    [131, 'Dropbox Family', 'Cartelle private, spazio condiviso di 2 TB. Pago io il 3 di ogni mese.', 4],
    [81, 'Nintendo Switch Online', 'Gruppo famiglia da otto: mi serve solo la mail del vostro account.', 5],
    [
      22,
      'Netflix Premium 4K',
      'Account attivo da tre anni, mai un problema. Ognuno ha il suo profilo con PIN: vi chiedo solo di non cambiare la password.',
      1,
    ],
    [
      121,
      'Kaspersky Plus, 5 dispositivi',
      'Licenza annuale acquistata a settembre, vi giro il codice di attivazione.',
      2,
    ],
    [151, 'NOW Sport', 'Per vedere il calcio senza svenarsi: uno schermo a testa.', 0],
  ],
  ES: [
    [
      22,
      'Netflix Premium en familia',
      'Cuenta estable desde 2021. Cada uno con su perfil y su PIN, por favor no cambiéis la contraseña.',
      1,
    ],
    [
      32,
      'Spotify Familiar, quedan plazas',
      'Os envío la invitación el mismo día. Hay que poner la misma dirección para todos.',
      2,
    ],
    [41, 'Disney+ para los peques', 'Perfil infantil incluido. Respondo rápido por el chat.', 2],
    [61, 'YouTube sin anuncios', 'Plan familiar: solo necesito vuestro correo de Google.', 5],
    [91, 'Office 365 para estudiar', 'Un tera para cada uno y todos los programas. Se renueva en junio.', 1],
    [81, 'Nintendo Switch Online familiar', 'Somos cuatro y cabemos ocho. Pago anual, sale baratísimo.', 3],
    [101, 'Audiolibros a medias', 'Escucho en el coche; tú puedes descargar lo que quieras.', 0],
    [111, 'VPN para seis dispositivos', 'La uso para trabajar desde casa. Buena velocidad.', 2],
    [
      1,
      'Clases de guitarra en vídeo',
      'Academia con más de 300 lecciones. Cada uno va a su ritmo con su propio perfil.',
      1,
    ],
    [51, 'Prime Video, segunda pantalla', 'Una pantalla libre. Pago mensual y sin permanencia.', 1],
  ],
  GB: [
    [
      22,
      'Netflix Premium, UHD',
      'Same account for four years. Own profile with a PIN; just leave the password alone, please.',
      2,
    ],
    [32, 'Spotify Family', 'You’ll get the invite and the address on the day you join. Friendly bunch.', 4],
    [42, 'Disney+ for the year', 'Paid until next spring, so there is one payment and you are done.', 1],
    [91, 'Office 365 for students', 'A terabyte each and the full set of programs.', 3],
    [131, 'Dropbox Family', 'Private folders for everybody. I pay on the 1st.', 0],
    [101, 'Audible, one seat', 'I finish a book a month; the library is yours to share.', 0],
    [
      1,
      'Evening yoga classes',
      'Live and recorded classes, four people at a time. Beginners are very welcome.',
      2,
    ],
  ],
  PT: [
    [22, 'Netflix Premium para quatro', 'Conta ativa há dois anos. Cada um tem o seu perfil com PIN.', 1],
    [32, 'Spotify Família', 'Envio o convite no próprio dia. É preciso indicar a mesma morada.', 3],
    [41, 'Disney+ em família', 'Quatro ecrãs e perfil infantil. Respondo depressa no chat.', 0],
    [71, 'Apple Music a cinco', 'Só preciso do vosso e-mail para enviar o convite.', 5],
    [111, 'VPN para trabalhar de casa', 'Boa velocidade e seis dispositivos.', 1],
    [121, 'Kaspersky Plus', 'Licença anual, cinco dispositivos. Envio o código de ativação.', 2],
    [1, 'Revistas de cozinha em digital', 'Todas as edições desde 2015, com receitas para guardar.', 1],
  ],
  US: [
    [
      22,
      'Netflix Premium, two seats left',
      'Everybody has a profile with a PIN. Paid on the 5th, never late.',
      1,
    ],
    [32, 'Spotify Family', 'I send the invite the same day. We all use one home address.', 3],
    [41, 'Disney+ for movie night', 'Four screens and a kids profile. I answer the chat at lunch.', 2],
    [61, 'YouTube without ads', 'Family plan, all I need is your Google email.', 4],
    [91, 'Office 365 for the semester', 'A terabyte each and all the programs.', 1],
    [111, 'VPN for the road', 'Two devices each. Works fine from hotels.', 0],
    [101, 'Audiobooks for commuters', 'One seat, and a library of two hundred titles.', 0],
    [1, 'Weekend baking classes', 'Recorded lessons with recipes to print. Beginners welcome.', 2],
  ],
};
