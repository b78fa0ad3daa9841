import { BaseStore } from '@/lib/BaseStore';
import { knownCurrency, Money } from '@/lib/Money';
import type { ServicePlan, SharingService } from '@/services/groups/catalogue';
import type { CreatedGroup } from '@/services/groups/createGroup';
import { MOST_SLOTS } from '@/services/groups/postFormRules';
import type { Draft } from './Draft';
import type { WizardStep } from './WizardStep';

/** What the services know of the group to be. */
export interface Known {
  /** The tag of the service, or "custom". */
  route: string;
  plans: readonly ServicePlan[];
  services: readonly SharingService[];
  hasPhone: boolean;
  /** Of the experiment on proofs of a subscription. */
  proofs: string | undefined;
  /** A promotion pays the owner's share, as long as everybody may take every slot. */
  hasFreeMonths: boolean;
}

/** The way to a new group. It knows where it stands by the name of a step, as what is chosen adds steps and takes them away. */
export class WizardStore extends BaseStore {
  static override readonly byReference = ['known'];
  known!: Known | undefined;
  draft!: Draft;
  /** The owner is writing the first message. */
  isMessageOpen!: boolean;

  constructor(
    readonly steps: readonly WizardStep[],
    private readonly start: Draft = {},
  ) {
    super();
  }

  override factory() {
    this.known = undefined;
    this.draft = { ...this.start };
    this.isMessageOpen = false;
  }

  /** The services have answered, for the first time or with something new. */
  learn(known: Known) {
    this.known = known;
    // Who gives a number on the way keeps the steps for it until the group is open.
    this.draft.needsPhone ??= !known.hasPhone;
  }

  /** Writes what the user has said. */
  say(changes: Partial<Draft>) {
    Object.assign(this.draft, changes);
  }

  /** Words that were typed for another plan stay, for where this one leaves them free. What that cost is its own. */
  choosePlan(planId: number) {
    if (planId !== this.draft.planId) this.say({ cents: undefined, duration: undefined });
    this.say({ planId, slots: undefined, relation: undefined });
  }

  /** From here on there is only the way on, also for who has gone back while the group was being opened. */
  takeGroup(group: CreatedGroup) {
    if (!this._step?.noBack) this.draft.step = 'created';
    this.draft.plan = this._plan;
    this.draft.group = group;
    this.draft.cover = undefined;
  }

  /** The steps of this group, in their order. */
  get _present(): readonly WizardStep[] {
    return this.steps.filter(({ isPresent }) => !isPresent || isPresent(this));
  }

  /** The step on screen; when that has gone, the one after it. */
  get _step(): WizardStep | undefined {
    return this.known && this.presentFrom(this.placeOf(this.draft.step));
  }

  /** Where the way back leads; nowhere from the first step, nor once there is a group. */
  get _stepBefore(): WizardStep | undefined {
    const step = this._step;
    const before = step && this._present[this._present.indexOf(step) - 1];
    return step?.noBack && !before?.noBack ? undefined : before;
  }

  get _stepAfter(): WizardStep | undefined {
    return this._step && this._present[this._present.indexOf(this._step) + 1];
  }

  private placeOf(name: string | undefined): number {
    return Math.max(
      0,
      this.steps.findIndex((step) => step.name === name),
    );
  }

  private presentFrom(place: number): WizardStep | undefined {
    return this._present.find((step) => this.steps.indexOf(step) >= place);
  }

  /** Shows a step, unless the user has left the one that asks for it. */
  goTo(from: string, name: string | undefined) {
    if (name && this._step?.name === from) this.draft.step = name;
  }

  goBack() {
    const { _stepBefore: before } = this;
    if (before) this.draft.step = before.name;
  }

  /** Goes to what follows a step, by itself the present one. */
  goOn(from: string, past = from) {
    const place = Math.max(this.placeOf(from), this.placeOf(past));
    this.goTo(from, this.presentFrom(place + 1)?.name);
  }

  /** Whatever isn't in the catalogue: the owner says what it is. */
  get isCustom(): boolean {
    return this.known?.route === 'custom';
  }

  get _service(): SharingService | undefined {
    return this.known?.services.find(({ tag }) => tag === this.known?.route);
  }

  get _plan(): ServicePlan | undefined {
    const { plans = [] } = this.known ?? {};
    if (this.draft.plan) return this.draft.plan;
    return plans.length === 1 ? plans[0] : plans.find(({ id }) => id === this.draft.planId);
  }

  /** What the group is called. */
  get _title(): string {
    const typed = this.hasOwnTitle ? this.draft.title : undefined;
    return typed ?? (this.isCustom ? '' : (this._plan?.name ?? ''));
  }

  get _description(): string {
    const typed = this.hasOwnDescription ? this.draft.description : undefined;
    return typed ?? (this.isCustom ? '' : (this._plan?.description ?? ''));
  }

  /** The owner names the group: the plan leaves it open, or has no name itself. */
  get hasOwnTitle(): boolean {
    return this.isCustom || Boolean(this._plan?.freeTitle) || !this._plan?.name;
  }

  get hasOwnDescription(): boolean {
    return this.isCustom || Boolean(this._plan?.freeDescription) || !this._plan?.description;
  }

  /** What is shared, in the middle of a sentence. */
  get _serviceName(): string {
    return this.isCustom ? this._title : (this._service?.name ?? this._plan?.name ?? '');
  }

  get _relation() {
    return this.draft.relation ?? this._plan?.relation ?? undefined;
  }

  get _categoryId(): number | undefined {
    return this.draft.categoryId ?? this._plan?.categoryId;
  }

  get _mostSlots(): number {
    return this._plan?.totalSlots || MOST_SLOTS;
  }

  /** How many slots are offered. */
  get _slots(): number {
    if (this.known?.hasFreeMonths) return this._mostSlots;
    return this.draft.slots ?? (this._plan?.totalSlots || 1);
  }

  get _isPublic(): boolean {
    if (this._plan?.visibilityUpdatable === false) return false;
    return this.known?.hasFreeMonths || !this.draft.isPrivate;
  }

  /** The owner says what the subscription costs. */
  get hasOwnPrice(): boolean {
    return !this._plan?.price;
  }

  /** What the whole subscription costs a month. */
  get _price(): Money {
    const { price, currencyCode } = this._plan ?? {};
    if (price) return Money.from(price);
    const { cents = 0, duration = this._plan?.duration } = this.draft;
    const months = duration === 'ANNUAL' ? 12 : 1;
    return Money.of(cents / 100 / months, knownCurrency(currencyCode));
  }

  /** What the owner gets a month for the slots on offer. Everybody bears the same part, the owner too. */
  get _income(): string {
    const people = (this._plan?.totalSlots || this._slots) + 1;
    return this._price.divide(people).multiply(this._slots).toString();
  }
}
