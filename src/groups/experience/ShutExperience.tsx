import { observer } from 'mobx-react-lite';
import { PostStore } from '../PostStore';

/** Stands in place of the button of an experience that nobody can join any more. */
export const ShutExperience = observer(function ShutExperience() {
  return (
    <p role="status">
      <b>{PostStore.isClosed ? 'Questa esperienza è conclusa' : 'Tutti i posti sono occupati'}</b>
      <br />
      Non si possono più inviare richieste.
    </p>
  );
});
