import { LanguageStore } from '@/i18n/LanguageStore';
import type { Option } from '@/i18n/optionLists';
import { BaseStore, createStore, type LoadStatus } from '@/lib/BaseStore';
import { escapeHtml } from '@/lib/escapeHtml';
import { Money } from '@/lib/Money';
import { withQuery } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { helpDeskClient, umsClient } from '@/services/clients';
import { lazySettings } from '@/services/lazySettings';
import { settings } from '@/services/settings';
import { cacheForHooks } from '@/services/sharedCache';
import type { DropdownOption } from '@/stores/DropdownSheet';
import { WalletStore } from '@/stores/money/WalletStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

interface FaqEntry {
  /** The question is in one of these two fields. */
  title?: string;
  name?: string;
  /** Contains "{CURRENCY}" as a placeholder. */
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

/** Codes of the help desk: low priority, open. */
const NEW_TICKET = { priority: 1, status: 2 };

const showSendError = (failure: unknown): false => ToastStore.failure(failure, 'Faqs.sendQuestion');

/**
 * Creates a ticket. The request goes through our relay, which adds the API key. The help desk renders
 * descriptions as HTML.
 */
function createTicket(ticket: { description: string; group_id: number; [field: string]: unknown }) {
  const { id, email } = UserStore.user;
  const subject = `User ID: ${id} - App Version: ${settings.VERSION}`;
  const description = escapeHtml(ticket.description);
  return helpDeskClient.post('/api/v2/tickets', { subject, email, ...NEW_TICKET, ...ticket, description });
}

/** Returns the usable options. Throws if there are none, so that the form shows an error with a retry. */
function validOptions<Choice extends object>(
  list: readonly Choice[] | null,
  id: keyof Choice,
  name: keyof Choice,
): Choice[] {
  const options = Object.values(list ?? []).filter((one) => one[id] && one[name]);
  if (options.length === 0) throw new Error('The list of categories is empty');
  return options;
}

/** FAQs and the support forms. The methods that send a form show their errors. */
export const SupportStore = createStore(
  class SupportStore extends BaseStore {
    faqs!: FaqEntry[];
    status!: Record<'faqs' | 'categories' | 'subCategories', LoadStatus>;
    /** Fields of the short form. */
    message!: string;
    type!: string;
    /** Fields of the long form: category, sub-category, subject and message. */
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
      this.supportCategories = [];
      this.clear();
    }

    /** Resets the long form. */
    clear() {
      this.firstAsk = '';
      this.secondAsk = '';
      this.subject = '';
      this.content = '';
      this.supportSubCategories = [];
    }

    getFaqs(): Promise<boolean | undefined> {
      return this.trackRequest('status.faqs', umsClient.get<FaqEntry[] | null>('/support/faq'), (faqs) => {
        const isComplete = ({ title, name, text }: FaqEntry) => Boolean((title || name) && text);
        this.faqs = Object.values(faqs ?? []).filter(isComplete);
        cacheForHooks('/support/faq', faqs, this.getFaqs);
      });
    }

    getSupportCategories(language = LanguageStore.l): Promise<boolean | undefined> {
      const path = withQuery('/support/categories', { language });
      return this.trackRequest('status.categories', umsClient.get<SupportCategory[]>(path), (categories) => {
        this.supportCategories = validOptions(categories, 'categoryId', 'categoryName');
      });
    }

    /** Resets the sub-category, as each category has its own. */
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
          this.supportSubCategories = validOptions(subCategories, 'subCategoryId', 'subCategoryName');
        },
      );
    }

    /** Sends the long form. `content` is HTML that includes the user's message. */
    async sendTicketToSupport(ticket: {
      subCategoryId: SupportSubCategory['subCategoryId'];
      subject: string;
      content: string;
    }): Promise<boolean> {
      const response = await umsClient.post('/support/ticket', ticket);
      return !isError(response) || showSendError(response);
    }

    /** Sends the short form, and clears the message on success. */
    async sendQuestion(): Promise<boolean> {
      const { message, type } = this;
      const isSpanish = LanguageStore.l === 'es';
      const ticket = createTicket({
        description: message,
        group_id: Number(isSpanish ? lazySettings.HELP_DESK_SPANISH_GROUP : lazySettings.HELP_DESK_GROUP),
        tags: [type],
      });
      const clearMessage = () => {
        if (this.message === message) this.message = '';
      };
      const isSent = await this.trackChange(ticket, clearMessage, (failure) => void showSendError(failure));
      return isSent === true;
    }

    /** Requests a manual payout of the wallet, for countries without automatic payouts. */
    async sendLatamPayoutRequest(): Promise<boolean> {
      const { availableBalance, latam } = WalletStore;
      if (!availableBalance) return false;
      // The payout may have been requested in another tab or on another device.
      await withTimeout(UserStore.getOnboarding());
      if (UserStore.hasSentLatamRequest) return true;
      const ticket = createTicket({
        description: `Transfer: ${Money.toString(availableBalance)} - Country: ${latam.country}`,
        group_id: Number(lazySettings.HELP_DESK_PAYOUT_GROUP),
        email_config_id: Number(lazySettings.HELP_DESK_PAYOUT_MAILBOX),
      });
      const markRequested = () => UserStore.updateOnBoarding('latam_payout');
      const isSent = await this.trackChange(ticket, markRequested, (failure) => void showSendError(failure));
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

    get types(): Option[] {
      return LanguageStore.options('contactTypes');
    }
  },
);
