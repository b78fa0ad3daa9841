import { when } from 'mobx';
import { FeedStore } from '@/groups/FeedStore';
import { withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { readPlans, type ServicePlan } from '@/services/groups/catalogue';

/** Loads the plans for which the user can create a group. Empty if the user already shares the service. */
export async function activablePlans(tag: string): Promise<ServicePlan[]> {
  const request = networkClient.get<Record<string, ServicePlan>>(
    withQuery('sharingServices/plans', { tag, onlyActivable: true }),
  );
  void FeedStore.loadServices();
  await when(() => FeedStore.status.services !== 'PENDING');
  const plans = await request;
  if (isError(plans)) throw plans;
  if (FeedStore.status.services === 'ERROR') throw new Error('The services are not loaded');
  if (FeedStore.serviceByTag(tag).canCreate === false) return [];
  // The owner enters the yearly price of a yearly plan, even if the service omits its frequency.
  return readPlans(plans).map((plan) =>
    plan.duration === 'ANNUAL' && !plan.price ? { ...plan, frequency: 'annual' } : plan,
  );
}
