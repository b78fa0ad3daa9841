import { PostStore } from '@/groups/PostStore';
import { BaseStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { sendWithRetry } from '@/services/idempotency';
import { ToastStore } from '@/stores/ToastStore';

export interface FeedbackSubject {
  sharingPostId: number | string;
  postTitle: string;
  action: 'quit' | 'refund';
}

/** Feedback on a group. Each dialog creates its own instance, so that no input is left from another group. */
export class FeedbackForm extends BaseStore {
  /** The service worked without problems. */
  answer1 = false;
  /** The user was in contact with the admin. */
  answer2 = false;
  quitReason = '';
  refundReason = '';

  async sendFeedback({ sharingPostId, action }: FeedbackSubject): Promise<boolean> {
    const { id, post } = PostStore;
    const feedback = {
      sharingPostId,
      // `PostStore` may contain another group.
      serviceId: String(id) === String(sharingPostId) ? post.serviceId : undefined,
      action,
      questions: [
        { questionsTag: 'Feedback.Questions.service', response: this.answer1 },
        { questionsTag: 'Feedback.Questions.admin', response: this.answer2 },
        action === 'quit'
          ? { questionsTag: 'Feedback.Questions.quit', response: this.quitReason }
          : { questionsTag: 'Feedback.Questions.refund', response: this.refundReason },
      ],
    };
    // Safe to repeat: new feedback replaces the previous one.
    const response = await sendWithRetry(() => networkClient.post('feedback/save_feedback', feedback));
    return !isError(response) || ToastStore.failure(response, 'VerifyFeedbackModal.verify');
  }
}
