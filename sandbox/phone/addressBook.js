// The phone's address book: 500 contacts, some of them incomplete, some with an account.
globalThis.sandboxAddressBook = () => {
  const names = [
    'Anna',
    'Bea',
    'Carlo',
    'Dino',
    'Elio',
    'Franca',
    'Gino',
    'Ilaria',
    'Lucia',
    'Mario',
    'Nadia',
    'Piero',
  ];
  const surnames = [
    'Abate',
    'Bruno',
    'Costa',
    'De Rosa',
    'Fabbri',
    'Gallo',
    'Leone',
    'Marino',
    'Parisi',
    'Riva',
    'Serra',
  ];
  const registeredContacts = {
    // Phone numbers of accounts, in the formats that people use.
    3: ['Marco Calcetto', '+39 333 111 2202'],
    40: ['Giulia M.', '(333) 00210001'],
    41: ['Chiara Fontana', '33300210002'],
    120: ['Elisa palestra', '+39 33300210005'],
    300: ['Luca idraulico', '+39-333-00210010'],
  };
  const photo = (hue) =>
    `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="hsl(${hue} 70% 60%)" d="M0 0h8v8H0z"/></svg>`)}`;

  return Array.from({ length: 500 }, (_, index) => {
    const generatedName = `${names[index % names.length]} ${surnames[Math.floor(index / names.length) % surnames.length]}`;
    const [display, number] = registeredContacts[index] ?? [
      generatedName,
      `+39 340 55${String(index).padStart(5, '0')}`,
    ];
    return {
      // Contact ids aren't numeric on every phone.
      contactId: index % 3 ? String(index + 1) : `410FE041-${index}-48DA`,
      name: index % 97 === 96 ? undefined : { display },
      phones: index % 50 === 49 ? undefined : [{ type: 'mobile', number }],
      emails: index % 5 ? [] : [{ type: 'home', address: `contact${index}@post.test` }],
      image: index % 9 ? undefined : { base64String: photo((index * 47) % 360) },
    };
  });
};
