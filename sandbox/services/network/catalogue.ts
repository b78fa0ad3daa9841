import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { currencyOf } from '../../money/money.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { planInfo, planShape, serviceShape } from '../../shapes/catalogue.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { canCreateGroup } from '../../world/createGroup.ts';
import { serviceOf } from '../../world/find.ts';
import { browserLanguage, languageOf } from '../../world/languageOf.ts';

/** Average yearly saving of a member in a full group, compared with paying for the whole subscription. */
function yearlySaving(tag: string): number {
  const savings = state.plans
    .filter((plan) => plan.serviceTag === tag && plan.price !== null)
    .map(({ price, totalSlots, duration }) => (price ?? 0) * totalSlots * (duration === 'ANNUAL' ? 1 : 12));
  return savings.length ? savings.reduce((sum, one) => sum + one, 0) / savings.length / 100 : 0;
}

const servicesFor = (reader: Pick<Account, 'lang' | 'browserLanguage' | 'marketCountry'>) =>
  state.services.map((one) => serviceShape(one, languageOf(reader), currencyOf(reader)));

/** `canCreate` is false for services of which the user already owns a group. */
const servicesForAccount = (account: Account) =>
  servicesFor(account).map((service) => ({
    ...service,
    canCreate: service.canCreate && canCreateGroup(account, service.tag),
  }));

export const catalogue = new Hono<Env>()
  .get('/sharingServices/groups', signedInWithBareToken, (c) => c.json(servicesForAccount(c.var.account)))
  .get('/carousel/getServices', signedInWithBareToken, (c) => c.json(servicesForAccount(c.var.account)))
  .get('/carousel/publicGetServices', (c) =>
    c.json(
      servicesFor({
        lang: null,
        browserLanguage: browserLanguage(c.req),
        marketCountry: c.req.query('marketCountry') ?? '',
      }),
    ),
  )

  .get('/carousel/getServicesByCategories', signedInWithBareToken, (c) => {
    const entries = servicesForAccount(c.var.account);
    const categories = [...new Set(entries.flatMap((one) => one.categories))];
    return c.json(
      Object.fromEntries(
        categories.map((category) => [category, entries.filter((one) => one.categories.includes(category))]),
      ),
    );
  })

  .get('/sharingServices/plans', signedInWithBareToken, (c) => {
    const { account } = c.var;
    const service = state.services.find(({ tag }) => tag === c.req.query('tag'));
    if (!service || (c.req.query('onlyActivable') === 'true' && !service.canCreate)) return c.json([]);
    const plans = state.plans.filter(({ serviceTag }) => serviceTag === service.tag);
    return c.json(plans.map((plan) => planShape(plan, service, languageOf(account), currencyOf(account))));
  })

  .get('/sharingServices/planInfo', (c) => {
    const plan = state.plans.find(({ id }) => id === Number(c.req.query('serviceId')));
    if (!plan) refuse(404, 'SERVICE_NOT_FOUND');
    return c.json(planInfo(plan, serviceOf({ planId: plan.id }), c.req.query('language') ?? null));
  })

  .get('/sharingServices/savings', signedInWithBareToken, (c) => {
    const ids = c.req.queries('servicesGroupsIds') ?? [];
    const services = state.services.filter(({ id }) => ids.includes(String(id)));
    const savings = services.map(({ tag, name }) => ({ name, saving: yearlySaving(tag) }));
    return c.json({
      totalSaving: savings.reduce((sum, { saving }) => sum + saving, 0),
      serviceSavings: Object.fromEntries(services.map(({ tag }, index) => [tag, savings[index]])),
    });
  });
