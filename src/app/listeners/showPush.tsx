import { openFeed, readPush, runPushAction } from '@/stores/push/pushActions';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { Text } from '@/ui/text/Text';

/** Shows a push message in the snackbar. Requests get buttons to accept and decline. */
export function showPush(message: unknown): void {
  const { text, canBeAnswered } = readPush(message);
  if (!text) return;

  const { setSnackbar, closeSnackbar } = SnackbarStore;
  const answer = (action: 'accept' | 'decline') => () => {
    closeSnackbar();
    return runPushAction(action, message);
  };
  setSnackbar({
    message: text,
    onClick: () => {
      openFeed(message);
      closeSnackbar();
    },
    actions: canBeAnswered
      ? [
          { label: <Text id="Request.accept" />, onClick: answer('accept') },
          { label: <Text id="Request.refuse" />, onClick: answer('decline') },
        ]
      : [],
  });
}
