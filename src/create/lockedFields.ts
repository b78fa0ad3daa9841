import type { ServicePlan } from '@/services/groups/catalogue';
import { postFormRules } from '@/services/groups/postFormRules';

/** Returns which fields a plan determines. None before a plan is selected. */
export function lockedFields(plan: Partial<ServicePlan>, isCustom: boolean) {
  const isCatalogPlan = plan.id !== undefined && !isCustom;
  return {
    timeframe: postFormRules.disabledTimeframe(plan.frequency),
    name: isCatalogPlan && !plan.freeTitle && Boolean(plan.name),
    description: isCatalogPlan && !plan.freeDescription && Boolean(plan.description),
    relationship: postFormRules.disabledRelationships(plan.relation),
    visibility: plan.visibilityUpdatable === false,
  };
}
