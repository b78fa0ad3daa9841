import { expect, it } from 'vitest';
import { DESKTOP, useVisit, Visit } from './visit';

const visit = useVisit();

const messageFieldOf = ({ page }: Visit) => page.getByRole('textbox', { name: 'Type something' });

it('scrolls to the chat at the end of a wide page', async () => {
  const wide = await visit.current.newProfile(DESKTOP);
  await wide.openCase('chat-owner');
  await expect.poll(() => wide.page.evaluate(() => window.scrollY)).toBeGreaterThan(0);
});

it('delivers messages at once, and loses none when the connection breaks', async () => {
  const member = visit.current;
  const owner = await member.newProfile(DESKTOP);
  await member.openCase('chat');
  await member.sees('Entrato senza problemi');
  await owner.openCase('chat-owner');

  await messageFieldOf(owner).click();
  await messageFieldOf(owner).pressSequentially('Who is there?');
  await member.sees('Olivia is writing...');
  await owner.page.keyboard.press('Enter');
  await member.sees('Who is there?');
  await owner.sees('Seen by Marco Ferri');

  await messageFieldOf(member).fill('Me, see javascript:alert(1) and https://example.org/a.');
  await member.dropChatConnections();
  await member.press('Reconnect');
  await member.press('Send');
  await owner.press('Reconnect');
  await owner.sees('Me, see');
  const links = owner.page.locator('article', { hasText: 'Me, see' }).getByRole('link');
  expect(await links.evaluateAll((all) => all.map((one) => one.getAttribute('href')))).toEqual([
    'https://example.org/a',
  ]);
});

it('shows unsent messages in all tabs, and deletes drafts on log-out', async () => {
  const { current: first } = visit;
  await first.openCase('chat');
  await first.sees('Entrato senza problemi');
  const second = new Visit(await first.page.context().newPage(), first.address);
  await second.open(await first.path());
  await second.sees('Entrato senza problemi');

  await first.setChatMode('silent');
  await messageFieldOf(first).fill('Are you there?');
  await first.press('Send');
  await second.sees('On its way');
  await first.setChatMode('normal');
  await first.dropChatConnections();
  for (const tab of [first, second]) await tab.sees('Not sent');
  await second.press('Send again');
  for (const { page } of [first, second]) {
    await page.getByText('Not sent').waitFor({ state: 'detached' });
    expect(await page.getByText('Are you there?').count()).toBe(1);
  }

  await first.setChatMode('silent');
  await messageFieldOf(second).fill('Who closes the door?');
  await second.press('Send');
  await first.sees('On its way');
  await first.setChatMode('normal');
  await second.page.close();
  await first.sees('Not sent');

  await messageFieldOf(first).fill('Half a word');
  const isStored = () => first.page.evaluate(() => JSON.stringify(localStorage).includes('Half a word'));
  expect(await isStored()).toBe(true);
  await first.open('/logout');
  await first.isAt('/login');
  expect(await isStored()).toBe(false);
});

it('confirms a shared e-mail address only after it was sent to the chat', async () => {
  const { current: app } = visit;
  await app.setChatMode('unreachable');
  await app.openCase('vault-by-address');
  await app.sees('Email per');
  await app.page.getByRole('textbox').fill('giulia@example.org');
  await app.press('Salva l’email');
  await app.sees('Non siamo riusciti a salvare l’email');
  await app.setChatMode('normal');
  await app.press('Salva l’email');
  await app.sees('Abbiamo salvato l’email nella chat');
  await app.open(`${await app.path()}/chat`);
  await app.sees(/giulia@example.org/);
});

it('opens a request from an e-mail link, and answers it only after a click', async () => {
  const owner = visit.current;
  const responses: Promise<Record<string, { id: number; type: string }> | undefined>[] = [];
  owner.page.on('response', (response) => {
    // The body can't be read after the page has navigated.
    if (response.url().includes('findNotificationRequests'))
      responses.push(response.json().catch(() => undefined));
  });
  await owner.openCase('requests');
  await owner.sees('would like to be your contact');
  const requests = (await Promise.all(responses)).flatMap((list) => Object.values(list ?? {}));
  const { id, type = '' } = requests.find((one) => one.type.endsWith('NewContactRequest')) ?? {};
  const link = `/feed/requests?${new URLSearchParams({ notificationId: String(id), type, action: 'decline' })}`;
  const answers = () => owner.requests('/mv-ums/ums/social/acceptRelationRequest');

  const guest = await owner.newProfile(DESKTOP);
  await guest.open(link);
  await guest.submitLogIn('owner@mivelo.test');
  const markedRequest = guest.page.locator('.RequestsList--asked');
  await markedRequest.getByText('would like to be your contact').waitFor();
  await guest.isAt('/feed/requests');
  expect(await answers()).toHaveLength(0);
  // Clicks on a request that has just appeared are ignored.
  await guest.page.waitForTimeout(500);
  await markedRequest.getByRole('button', { name: 'Cancel' }).click();
  await guest.sees('The request was rejected');
  expect(await answers()).toHaveLength(1);
});
