import { PostStore } from '@/groups/PostStore';
import { BaseStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { sendAgain } from '@/services/idempotency';
import { ToastStore } from '@/stores/ToastStore';

/** About which group somebody is asked, and after what. */
export interface FeedbackSubject {
  sharingPostId: number | string;
  postTitle: string;
  action: 'quit' | 'refund';
}

/** What somebody says of a group. Every opening has one of its own: what was said of the last group is none of the next's. */
export class FeedbackForm extends BaseStore {
  /** The service has worked without problems. */
  answer1 = false;
  /** The user has written with the admin. */
  answer2 = false;
  quitReason = '';
  refundReason = '';

  async sendFeedback({ sharingPostId, action }: FeedbackSubject): Promise<boolean> {
    const { id, post } = PostStore;
    const feedback = {
      sharingPostId,
      // Another group may be open, or none.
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
    // What is said again takes the place of the first.
    const reply = await sendAgain(() => networkClient.post('feedback/save_feedback', feedback));
    return !isError(reply) || ToastStore.failure(reply, 'VerifyFeedbackModal.verify');
  }
}
