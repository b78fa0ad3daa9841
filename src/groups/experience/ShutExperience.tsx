import { observer } from 'mobx-react-lite';
import { PostStore } from '../PostStore';

function shutReason(): string {
  if (PostStore.isClosed) return 'Questa esperienza è conclusa';
  return PostStore.isInReview ? 'Questa esperienza non è ancora aperta' : 'Tutti i posti sono occupati';
}

/** Explains why an experience can't be joined. Replaces the button. */
export const ShutExperience = observer(function ShutExperience() {
  return (
    <p role="status">
      <b>{shutReason()}</b>
      <br />
      Non si possono inviare richieste.
    </p>
  );
});
