import { LanguageStore } from '@/i18n/LanguageStore';
import type { Option } from '@/i18n/optionLists';
import { withQuery } from '@/lib/address';
import { BaseStore, createStore, type LoadStatus } from '@/lib/BaseStore';
import { digest } from '@/lib/digest';
import { escapeHtml } from '@/lib/escapeHtml';
import { Money } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import { failureKind, isError } from '@/services/AppError';
import { helpDeskClient, umsClient } from '@/services/clients';
import { withIdempotencyId } from '@/services/idempotency';
import { lazySettings } from '@/services/lazySettings';
import { settings } from '@/services/settings';
import { cacheForHooks } from '@/services/sharedCache';
import type { DropdownOption } from '@/stores/DropdownSheet';
import { WalletStore } from '@/stores/money/WalletStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

interface FaqEntry {
  /** The question, by one of two names. */
  title?: string;
  name?: string;
  /** "{CURRENCY}" in it stands for the user's. */
  text: string;
  tag?: string;
}

interface SupportCategory {
  categoryId: number | string;
  categoryName: string;
}

interface SupportSubCategory {
  subCategoryId: number | string;
  subCategoryName: string;
}

/** How the help desk counts: everything is of low urgency and open. */
const NEW_TICKET = { priority: 1, status: 2 };

/**
 * Sends somebody's words to the help desk. As long as nobody knows whether they have arrived, the same words are the same
 * ticket, however often they are sent.
 */
const sendOnce = async (words: unknown[], send: (idempotencyId: string) => Promise<unknown>) =>
  withIdempotencyId(
    { purpose: 'ticket', asked: await digest(JSON.stringify(words)), isRepeated: true },
    send,
  );

/** Without an answer the words may have arrived. They are no second ticket, so there is no harm in another try. */
const tellUnsent = (failure: unknown): false =>
  ToastStore.failure(
    failure,
    `Faqs.${failureKind(failure) === 'unanswered' ? 'unanswered' : 'sendQuestion'}`,
  );

/** Files a ticket with the help desk, which reads descriptions as HTML. Our relay hands it on: it alone knows the key. */
function fileTicket(ticket: { description: string; group_id: number; [field: string]: unknown }) {
  const { id, email } = UserStore.user;
  const subject = `User ID: ${id} - App Version: ${settings.VERSION}`;
  const description = escapeHtml(ticket.description);
  return sendOnce([ticket], (idempotencyId) =>
    helpDeskClient.post('/api/v2/tickets', {
      subject,
      email,
      ...NEW_TICKET,
      ...ticket,
      description,
      idempotencyId,
    }),
  );
}

/** Who has nothing to choose from can't write to us: a list without choices is as good as none. */
function choices<Choice extends object>(
  list: readonly Choice[] | null,
  id: keyof Choice,
  name: keyof Choice,
): Choice[] {
  const known = Object.values(list ?? []).filter((one) => one[id] && one[name]);
  if (known.length === 0) throw new Error('There is nothing to choose from');
  return known;
}

/** Questions that others had, and the ways to ask one's own. What can't be sent says so. */
export const SupportStore = createStore(
  class SupportStore extends BaseStore {
    faqs!: FaqEntry[];
    status!: Record<'faqs' | 'categories' | 'subCategories', LoadStatus>;
    /** The fields of the short form. */
    message!: string;
    type!: string;
    /** Those of the long one; the first two choose category and sub-category. */
    firstAsk!: SupportCategory['categoryId'];
    secondAsk!: SupportSubCategory['subCategoryId'];
    subject!: string;
    content!: string;
    supportCategories!: SupportCategory[];
    supportSubCategories!: SupportSubCategory[];

    override factory() {
      this.faqs = [];
      this.status = { faqs: 'PENDING', categories: 'PENDING', subCategories: 'PENDING' };
      this.message = '';
      this.type = '';
      this.clear();
    }

    /** Empties the long form. */
    clear() {
      this.firstAsk = '';
      this.secondAsk = '';
      this.subject = '';
      this.content = '';
      this.supportCategories = [];
      this.supportSubCategories = [];
    }

    getFaqs(): Promise<boolean | undefined> {
      return this.trackRequest('status.faqs', umsClient.get<FaqEntry[] | null>('/support/faq'), (faqs) => {
        const isWhole = ({ title, name, text }: FaqEntry) => Boolean((title || name) && text);
        this.faqs = Object.values(faqs ?? []).filter(isWhole);
        cacheForHooks('/support/faq', faqs, this.getFaqs);
      });
    }

    getSupportCategories(language = LanguageStore.l): Promise<boolean | undefined> {
      const path = withQuery('/support/categories', { language });
      return this.trackRequest('status.categories', umsClient.get<SupportCategory[]>(path), (categories) => {
        this.supportCategories = choices(categories, 'categoryId', 'categoryName');
      });
    }

    /** What was chosen within another category goes: it would say the wrong thing under this one. */
    getSubSupportCategories(
      category: SupportCategory['categoryId'],
      language = LanguageStore.l,
    ): Promise<boolean | undefined> {
      this.secondAsk = '';
      this.supportSubCategories = [];
      const path = withQuery('/support/subcategories', { category, language });
      return this.trackRequest(
        'status.subCategories',
        umsClient.get<SupportSubCategory[]>(path),
        (subCategories) => {
          this.supportSubCategories = choices(subCategories, 'subCategoryId', 'subCategoryName');
        },
      );
    }

    /** Sends the long form. `content` is HTML that holds what was typed. */
    async sendTicketToSupport(ticket: {
      subCategoryId: SupportSubCategory['subCategoryId'];
      subject: string;
      content: string;
    }): Promise<boolean> {
      // Not the whole content: what the device tells of itself changes from one try to the next.
      const words = [ticket.subCategoryId, ticket.subject, this.content];
      const reply = await sendOnce(words, (idempotencyId) =>
        umsClient.post('/support/ticket', { ...ticket, idempotencyId }),
      );
      return !isError(reply) || tellUnsent(reply);
    }

    /** Sends the short form. What was typed stays until it has arrived. */
    async sendQuestion(): Promise<boolean> {
      const { message, type } = this;
      const isSpanish = LanguageStore.l === 'es';
      const ticket = fileTicket({
        description: message,
        group_id: Number(isSpanish ? lazySettings.HELP_DESK_SPANISH_GROUP : lazySettings.HELP_DESK_GROUP),
        tags: [type],
      });
      const clear = () => {
        if (this.message === message) this.message = '';
      };
      const isSent = await this.trackChange(ticket, clear, (failure) => void tellUnsent(failure));
      return isSent === true;
    }

    /** Asks for the wallet's money in a country to which only people can send it. */
    async sendLatamPayoutRequest(): Promise<boolean> {
      const { availableBalance, latam } = WalletStore;
      if (!availableBalance) return false;
      // Another tab or phone may have asked already.
      await withTimeout(UserStore.getOnboarding());
      if (UserStore.hasSentLatamRequest) return true;
      const ticket = fileTicket({
        description: `Transfer: ${Money.toString(availableBalance)} - Country: ${latam.country}`,
        group_id: Number(lazySettings.HELP_DESK_PAYOUT_GROUP),
        email_config_id: Number(lazySettings.HELP_DESK_PAYOUT_MAILBOX),
      });
      const note = () => UserStore.updateOnBoarding('latam_payout');
      const isSent = await this.trackChange(ticket, note, (failure) => void tellUnsent(failure));
      return isSent === true;
    }

    get _categoryOptions(): DropdownOption[] {
      return this.supportCategories.map(({ categoryId, categoryName }) => ({
        input: categoryName,
        output: categoryId,
      }));
    }

    get _subCategoryOptions(): DropdownOption[] {
      return this.supportSubCategories.map(({ subCategoryId, subCategoryName }) => ({
        input: subCategoryName,
        output: subCategoryId,
      }));
    }

    /** What a question can be about. */
    get types(): Option[] {
      return LanguageStore.options('contactTypes');
    }
  },
);
