import { beforeEach, expect, it, vi } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { isError, serverMessage } from '../AppError';
import { networkClient } from '../clients';
import { isOutcomeUnknown } from '../confirmChange';
import { createGroup, type NewGroup } from './createGroup';

const sandbox = useSandbox();
const CREATE = '/mv-network/network/sharingPost/create';

const premium: NewGroup = {
  title: 'Series for the street',
  description: 'Four screens',
  categoryId: 2,
  totalAvailability: 3,
  price: 19.96,
  isPublic: true,
  frequency: 'monthly',
  relation: 'FAMILY',
  subscription: 'MONTHLY',
  serviceId: 22,
};

const groupsNamed = (name: string) => sandbox.state.groups.filter(({ title }) => title === name);

beforeEach(() => sandbox.signIn('visitor@mivelo.test'));

it('splits the price equally between the owner and the members', async () => {
  const group = await createGroup(premium);
  const [createdGroup] = groupsNamed('Series for the street');
  expect(group).toMatchObject({ id: createdGroup?.id, title: 'Series for the street' });
  expect(createdGroup).toMatchObject({ price: 499, totalSlots: 3, isPublic: true, isVerified: true });
});

it('sends the billing period of a custom group', async () => {
  const group = await createGroup({ ...premium, serviceId: 1, subscription: 'ANNUAL' });
  expect(await networkClient.get(`sharingPost/${Object(group).id}`)).toMatchObject({
    details: { subscription: 'ANNUAL' },
  });
});

it.each(['lose', 'twice'] as const)(
  'finds the new group if the response has the fault "%s"',
  async (kind) => {
    sandbox.fault({ path: CREATE, [kind]: true });
    const group = await createGroup(premium);
    const createdGroups = groupsNamed('Series for the street');
    expect(createdGroups).toHaveLength(1);
    expect(group).toMatchObject({ id: createdGroups[0]?.id });
  },
);

it('finds the new group once the network is back, if the response got lost', async () => {
  sandbox.fault({ path: CREATE, lose: true, delay: 100 });
  const creating = createGroup(premium);
  await vi.waitFor(() => expect(sandbox.requests(CREATE)).toHaveLength(1));
  sandbox.fault({ path: '/mv-network/network/mines', drop: true });
  const group = await creating;
  expect(group).toMatchObject({ id: groupsNamed('Series for the street')[0]?.id });
});

it('fails if the response has no group', async () => {
  sandbox.fault({ path: CREATE, body: {} });
  expect(isError(await createGroup(premium))).toBe(true);
});

it('creates several groups with the same name', async () => {
  const custom = { ...premium, serviceId: 1 };
  const olderGroup = await createGroup(custom);
  const [firstGroup, secondGroup] = await Promise.all([createGroup(custom), createGroup(custom)]);
  await sandbox.waitForResponses();
  expect(groupsNamed('Series for the street')).toMatchObject(
    [olderGroup, firstGroup, secondGroup].map((group) => ({ id: Object(group).id, closedAt: null })),
  );
});

it('works without the list of own groups; the outcome is unknown if the response is lost too', async () => {
  sandbox.fault({ path: '/mv-network/network/mines', status: 503 });
  expect(await createGroup(premium)).toMatchObject({ id: groupsNamed('Series for the street')[0]?.id });

  sandbox.fault({ path: '/mv-network/network/mines', status: 503 });
  sandbox.fault({ path: CREATE, lose: true });
  expect(isOutcomeUnknown(await createGroup({ ...premium, serviceId: 1 }))).toBe(true);
});

it("doesn't mistake an older group for the new one", async () => {
  await createGroup(premium);
  const duplicate = await createGroup(premium);
  expect(isError(duplicate) && serverMessage(duplicate)).toBe('DUPLICATE_SHARE');
});

it('splits the yearly price of an annual subscription, and has custom groups reviewed', async () => {
  await createGroup({
    ...premium,
    title: 'Allotment',
    serviceId: 1,
    totalAvailability: 2,
    price: 10,
    frequency: 'annual',
    subscription: 'ANNUAL',
  });
  expect(groupsNamed('Allotment')).toMatchObject([{ price: 4000, frequency: 'annual', isVerified: false }]);
});
