const find = (id) => document.getElementById(id);
const time = (at) => new Date(at).toLocaleTimeString('en-GB');

/** Creates an element. Its text may come from users, so it is never parsed as HTML. */
function element(name, { text, ...properties } = {}, ...children) {
  const node = Object.assign(document.createElement(name), properties);
  node.append(...(text === undefined ? [] : [String(text)]), ...children);
  return node;
}

async function call(path, method = 'GET', body = undefined) {
  const response = await fetch(`/_sandbox/api/${path}`, { method, body: body && JSON.stringify(body) });
  const text = await response.text();
  const data = text ? JSON.parse(text) : undefined;
  if (!response.ok) throw new Error(data?.message);
  return data;
}

let noticeTimer;
function showNotice(text) {
  find('notice').textContent = text;
  clearTimeout(noticeTimer);
  noticeTimer = setTimeout(showNotice, 3000, '');
}

async function copy(text) {
  await navigator.clipboard.writeText(text);
  showNotice(`Copied: ${text}`);
}

const renderedLists = {};
/** Renders a list only if it has changed, to preserve open details and selected text. */
function drawList(id, items, draw) {
  const content = JSON.stringify(items);
  if (renderedLists[id] === content) return;
  renderedLists[id] = content;
  find(id).replaceChildren(...items.map(draw));
}

function drawCase({ name, email, description }) {
  const url = `/_sandbox/try/${encodeURIComponent(name)}?lang=${find('language').value}`;
  const onPhone = element('a', { href: `${url}&on=phone`, className: 'button small', text: 'Phone' });
  onPhone.setAttribute('aria-label', `${description}, as on a phone`);
  return element(
    'li',
    {},
    element('a', { href: url, text: description }),
    element('span', { text: `${name} · ${email?.split('@')[0] ?? 'guest'}` }),
    onPhone,
  );
}

const drawTopic = ([topic, cases]) =>
  element('div', {}, element('h3', { text: topic }), element('ul', {}, ...cases.map(drawCase)));

function drawAccount({ name, email, about }) {
  const button = element('button', { type: 'button', className: 'small', text: 'Copy' });
  button.setAttribute('aria-label', `Copy ${email}`);
  button.onclick = () => copy(email);
  return element(
    'li',
    {},
    element('strong', { text: email }),
    element('span', { text: [name, about].filter(Boolean).join(' · ') }),
    button,
  );
}

function drawMessage({ to, kind, subject, text, link, code, at }) {
  const parts = [
    element('strong', { text: subject }),
    element('p', {
      className: 'to',
      text: `${kind === 'sms' ? 'Text message' : 'Mail'} to ${to}, ${time(at)}`,
    }),
    element('p', { text }),
  ];
  if (link) parts.push(element('a', { href: link, text: 'Open the link' }));
  if (code) {
    const button = element('button', { type: 'button', className: 'small', text: `Copy ${code}` });
    button.onclick = () => copy(code);
    parts.push(button);
  }
  return element('li', {}, ...parts);
}

function drawFault({ path, method, status, delay, drop, lose, twice, times }) {
  const effects = [
    delay && `answers after ${delay} ms`,
    drop && 'the connection breaks',
    lose && 'the answer gets lost',
    twice && 'it comes twice, and the second is answered',
    status && `answers ${status}`,
  ];
  return element(
    'li',
    {},
    element('strong', { text: [method, path].filter(Boolean).join(' ') }),
    element('p', { className: 'to', text: `${effects.filter(Boolean).join(', then ')}, ${times} more` }),
  );
}

function drawRequest({ at, method, path, status = '…', query, headers, body }) {
  const details = element('pre', { text: JSON.stringify({ query, body, headers }, null, 2) });
  const head = element(
    'summary',
    {},
    element('span', { text: time(at) }),
    element('strong', { text: method }),
    element('span', { text: status, className: status >= 400 || status === 0 ? 'failed' : '' }),
    element('span', { text: path, className: 'path' }),
  );
  return element('li', {}, element('details', {}, head, details));
}

let settings = {};
function showSetting() {
  const { name, value } = find('setting').elements;
  value.value = settings[name.value] ?? '';
}

async function loadSettings() {
  settings = await call('settings');
  drawList('settings', Object.keys(settings), (name) => element('option', { text: name }));
  showSetting();
}

async function refresh() {
  const [{ password, accounts }, outbox, faults, requests, missing] = await Promise.all(
    ['accounts', 'outbox', 'faults', 'requests', 'missing'].map((path) => call(path)),
  );
  find('password').textContent = password;
  drawList('accounts', accounts, drawAccount);
  drawList('outbox', outbox, drawMessage);
  drawList('faults', faults, drawFault);
  drawList('paths', [...new Set(requests.map(({ path }) => path))], (path) =>
    element('option', { value: path }),
  );
  const filter = find('filter').value.trim().toLowerCase();
  const matching = requests.filter(({ path }) => path.toLowerCase().includes(filter)).slice(0, 60);
  drawList('requests', matching, drawRequest);
  find('no-mail').hidden = outbox.length > 0;
  find('no-request').hidden = matching.length > 0;
  find('missing').hidden = missing.length === 0;
  find('missing')
    .querySelector('ul')
    .replaceChildren(...missing.map((text) => element('li', { text })));
}

const act = (action, success) => async (event) => {
  event.preventDefault();
  try {
    await action(event);
    showNotice(success);
    await refresh();
  } catch (failure) {
    showNotice(failure.message);
  }
};

const amounts = {
  status: { label: 'Status', value: 500, min: 200, max: 599 },
  delay: { label: 'Milliseconds', value: 5000, min: 1, max: 600000 },
};

find('fault').elements.kind.onchange = ({ target }) => {
  const amount = amounts[target.value];
  find('amount').hidden = !amount;
  if (!amount) return;
  const { label, ...limits } = amount;
  find('amount').querySelector('span').textContent = label;
  Object.assign(find('amount').querySelector('input'), limits);
};

find('fault').onsubmit = act(({ target }) => {
  const { path, kind, amount, times } = Object.fromEntries(new FormData(target));
  return call('faults', 'POST', {
    path,
    times: Number(times),
    [kind]: amounts[kind] ? Number(amount) : true,
  });
}, 'The fault waits for its call');
find('clear-faults').onclick = act(() => call('faults', 'DELETE'), 'All faults are gone');
find('reset').onclick = act(async () => {
  await call('reset', 'POST');
  await loadSettings();
}, 'The sandbox is as at its start');
find('crowd').onclick = act(() => call('crowd', 'POST'), 'There are 500 more groups');
find('friends').onclick = act(() => call('friends', 'POST'), 'Olivia has 500 more contacts');
find('setting').onsubmit = act(async ({ target }) => {
  await call('settings', 'POST', Object.fromEntries(new FormData(target)));
  await loadSettings();
}, 'Set. Load the app again to see it');
find('settings').onchange = showSetting;
find('copy-password').onclick = () => copy(find('password').textContent);
find('filter').oninput = () => refresh();

async function follow() {
  await refresh().catch(() => showNotice('The sandbox does not answer'));
  setTimeout(follow, 2000);
}
follow();
loadSettings();
call('cases').then((cases) => {
  const topics = [...new Set(cases.map(({ topic }) => topic))];
  const draw = () =>
    find('cases').replaceChildren(
      ...topics.map((topic) => drawTopic([topic, cases.filter((one) => one.topic === topic)])),
    );
  find('language').onchange = draw;
  draw();
});
