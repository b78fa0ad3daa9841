import type { ServicePlan } from '@/services/groups/catalogue';
import type { CreatedGroup } from '@/services/groups/createGroup';
import type { RelationKind } from '@/services/groups/postFormRules';

export type Duration = NonNullable<ServicePlan['duration']>;

/** What an owner has said of a new group so far. What is missing is as the plan has it. */
export interface Draft {
  /** The step on screen, by its name. */
  step?: string;
  planId?: number;
  title?: string;
  description?: string;
  categoryId?: number;
  relation?: RelationKind;
  slots?: number;
  isPrivate?: boolean;
  /** What the subscription costs for its whole period, in cents. */
  cents?: number;
  duration?: Duration;
  /** The address of a picture; of one that the user has taken, its data. */
  cover?: string;

  /** The user had no phone number when this began. */
  needsPhone?: boolean;
  phone?: string;
  /** The dial code, without "+". */
  phonePrefix?: number;
  allowsWhatsApp?: boolean;
  /** The number whose code was right: it isn't asked for again. */
  confirmedPhone?: string;

  /** Once it is open there is no way back to what comes before. */
  group?: CreatedGroup;
  /** The plan that it was opened with: the service may offer it no more to who has a group. */
  plan?: ServicePlan;
  /** What it is to say, while that isn't saved. */
  newDescription?: string;
  /** The owner has been asked for a proof of the subscription. */
  isProofOver?: boolean;
  /** The welcome to its members. */
  message?: string;
  isMessageSent?: boolean;
}
