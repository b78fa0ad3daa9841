// Part of the /_sandbox page that simulates Mivelo's staff, for example to decide on refunds. Uses functions
// from page.js.

const smallButton = (text, label, onclick) => {
  const button = element('button', { type: 'button', className: 'small', text, onclick });
  button.setAttribute('aria-label', label);
  return button;
};

function drawCard({ number, brand, what }) {
  const formattedNumber = number.replace(/(.{4})(?=.)/g, '$1 ');
  return element(
    'li',
    {},
    element('strong', { text: formattedNumber }),
    element('span', { text: `${what} · ${brand}` }),
    smallButton('Copy', `Copy ${formattedNumber}`, () => copy(number)),
  );
}

function drawRefund({ id, email, title, message }) {
  const decide = (isGranted) =>
    act(() => call('refunds', 'POST', { id, isGranted }), 'The refund is decided');
  return element(
    'li',
    {},
    element('strong', { text: title }),
    element('p', { text: `${email}: ${message}` }),
    smallButton('Grant', `Grant ${email} the refund`, decide(true)),
    ' ',
    smallButton('Decline', `Decline the refund of ${email}`, decide(false)),
  );
}

const drawBankAccount = ({ number, what }) =>
  element(
    'li',
    {},
    element('strong', { text: number }),
    element('span', { text: what }),
    smallButton('Copy', `Copy ${number}`, () => copy(number.split(' ').at(-1))),
  );

const drawMove = ({ id, email }) =>
  element(
    'li',
    {},
    element('strong', { text: 'Asks for a new account' }),
    element('p', { text: email }),
    smallButton(
      'Move',
      `Move the account of ${email}`,
      act(() => call('moves', 'POST', { id }), 'The account has moved'),
    ),
  );

/**
 * Tickets are HTML, as the help desk displays them. They are parsed without running scripts and shown as
 * text.
 */
const drawTicket = ({ subject, content, email, at }) => {
  const page = new DOMParser().parseFromString(content, 'text/html');
  const details = [...page.querySelectorAll('details')].map((block) => {
    block.remove();
    const lines = [...block.querySelectorAll('li')].map((item) =>
      item.textContent.trim().replace(/\s+/g, ' '),
    );
    return element(
      'details',
      {},
      element('summary', { text: block.querySelector('summary')?.textContent }),
      element('pre', { text: lines.join('\n') }),
    );
  });
  for (const line of page.querySelectorAll('br')) line.replaceWith('\n');
  return element(
    'li',
    {},
    element('strong', { text: subject }),
    element('p', { className: 'to', text: `${email}, ${time(at)}` }),
    element('p', { className: 'lines', text: page.body.textContent.trim() }),
    ...details,
  );
};

const drawFeedback = ({ title, email, action, questions }) =>
  element(
    'li',
    {},
    element('strong', { text: title }),
    element('p', { className: 'to', text: `${email}, ${action}` }),
    ...questions.map(({ questionsTag, response }) =>
      element('p', { text: `${questionsTag.split('.').at(-1)}: ${response}` }),
    ),
  );

const drawReward = ({ friendId, friend, email, activationDate }) =>
  element(
    'li',
    {},
    element('strong', { text: friend }),
    element('p', { text: `${email}: due on ${new Date(activationDate).toLocaleDateString('en-GB')}` }),
    smallButton(
      'Let it come',
      `Let the reward for ${friend} come`,
      act(() => call('rewards', 'POST', { friendId }), 'The reward is earned'),
    ),
  );

function drawProof({ id, kind, what, title, email }) {
  const decide = (isAccepted) =>
    act(() => call('proofs', 'POST', { id, isAccepted }), 'The proof is decided');
  const proof =
    kind === 'RECEIPT'
      ? element('a', { href: `/_sandbox/api/proofs/${id}`, target: '_blank', text: what })
      : what;
  return element(
    'li',
    {},
    element('strong', { text: title }),
    element('p', { text: `${email}: ` }, proof),
    smallButton('Accept', `Accept the proof of ${email}`, decide(true)),
    ' ',
    smallButton('Refuse', `Refuse the proof of ${email}`, decide(false)),
  );
}

function drawNewGroup({ id, title, description, email }) {
  const decide = (isApproved) =>
    act(() => call('newGroups', 'POST', { id, isApproved }), 'The group is decided');
  return element(
    'li',
    {},
    element('strong', { text: title }),
    element('p', { text: `${email}: ${description}` }),
    smallButton('Approve', `Approve ${title}`, decide(true)),
    ' ',
    smallButton('Refuse', `Refuse ${title}`, decide(false)),
  );
}

const drawThirdPartyCall = ({ service, command, data, at }) =>
  element(
    'li',
    {},
    element(
      'details',
      {},
      element(
        'summary',
        {},
        element('span', { text: time(at) }),
        element('strong', { text: service }),
        element('span', { text: command, className: 'path' }),
      ),
      element('pre', { text: JSON.stringify(data, null, 2) }),
    ),
  );

find('chat').elements.mode.onchange = act(
  ({ target }) => call('chat', 'POST', { mode: target.value }),
  'The chat has changed',
);
find('drop-chat').onclick = act(() => call('chat/drop', 'POST'), 'All chats are cut off');
find('chat').onsubmit = act(({ target }) => {
  const groupId = Number(target.elements.group.value);
  return call('chat/fill', 'POST', { groupId });
}, 'The chat has 5,000 more messages');

find('guests').elements.country.onchange = act(
  ({ target }) => call('guests', 'POST', { country: target.value }),
  'Guests come from elsewhere now',
);

call('guests').then(({ country }) => {
  find('guests').elements.country.value = country;
});

call('campaigns').then((running) => {
  for (const [name, isOn] of Object.entries(running)) find('campaigns').elements[name].checked = isOn;
});
find('campaigns').onchange = act(
  ({ target }) => call('campaigns', 'POST', { [target.name]: target.checked }),
  'The campaigns have changed',
);

call('bankAccounts').then((accounts) => drawList('bank-accounts', accounts, drawBankAccount));

call('verdict').then(({ codes, code, seconds }) => {
  const fields = find('verdict').elements;
  fields.code.append(...codes.map((value) => element('option', { value, text: `refused: ${value}` })));
  fields.code.value = code;
  fields.seconds.value = seconds;
});
find('verdict').onsubmit = act(({ target }) => {
  const { code, seconds } = target.elements;
  return call('verdict', 'POST', { code: code.value, seconds: Number(seconds.value) });
}, 'The payment provider has other rules now');

call('payouts').then(({ waits, fails }) => {
  const fields = find('payouts').elements;
  fields.waits.value = waits;
  fields.fails.value = fails ? '1' : '';
});
find('payouts').onsubmit = act(({ target }) => {
  const { waits, fails } = target.elements;
  return call('payouts', 'POST', { waits: Number(waits.value), fails: Boolean(fails.value) });
}, 'Payouts go another way now');

find('payday').onclick = async () => {
  const { payouts } = await call('payday', 'POST');
  showNotice(payouts > 0 ? `${payouts} got the balance` : 'Nobody has automatic payouts and money');
};

for (const button of document.querySelectorAll('[data-days]')) {
  button.onclick = async () => {
    const { groups } = await call('days', 'POST', { days: Number(button.dataset.days) });
    showNotice(groups > 0 ? `Counted for full groups: ${groups}` : 'No group with the promotion is full');
  };
}

find('push').onsubmit = async (event) => {
  event.preventDefault();
  const { devices } = await call('push', 'POST', Object.fromEntries(new FormData(event.target)));
  showNotice(devices > 0 ? 'The message is sent' : 'Nobody has the app open with this account');
};
call('accounts').then(({ accounts }) =>
  drawList('receivers', accounts, ({ email }) => element('option', { text: email })),
);

call('cards').then((cards) => drawList('cards', cards, drawCard));

/**
 * Lists that refresh automatically. The keys are API paths; the values are the renderer and the id of the
 * text for an empty list.
 */
const lists = {
  refunds: [drawRefund, 'no-refund'],
  rewards: [drawReward, 'no-reward'],
  tickets: [drawTicket, 'no-ticket'],
  feedback: [drawFeedback, 'no-feedback'],
  newGroups: [drawNewGroup, 'no-new-group'],
  proofs: [drawProof, 'no-proof'],
  moves: [drawMove, 'no-move'],
  told: [drawThirdPartyCall, 'nothing-told'],
};
const MAX_ITEMS = 60;

async function refreshList([name, [draw, emptyLine]]) {
  const items = await call(name);
  drawList(name, items.slice(0, MAX_ITEMS), draw);
  find(emptyLine).hidden = items.length > 0;
}

const refreshOperator = () => Promise.all(Object.entries(lists).map(refreshList)).catch(() => undefined);
refreshOperator();
setInterval(refreshOperator, 2000);
