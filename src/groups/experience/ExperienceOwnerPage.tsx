import { observer } from 'mobx-react-lite';
import { UserRow } from '@/ui/lists/UserRow';
import { PostStore } from '../PostStore';
import { ChatAction } from './ChatAction';
import { ExperienceAbout } from './ExperienceAbout';
import { ExperienceHeader } from './ExperienceHeader';
import './ExperienceOwnerPage.css';

export const ExperienceOwnerPage = observer(function ExperienceOwnerPage() {
  const participants = PostStore.joiners.filter(({ id }) => id !== PostStore.adminDetails.id);
  return (
    <ExperienceHeader
      action={
        <>
          <p>Scrivi ai partecipanti orari e link per collegarsi.</p>
          <ChatAction />
        </>
      }
    >
      <section className="ExperienceOwnerPage">
        <h2>Partecipanti: {participants.length}</h2>
        {participants.length === 0 && <p>Qui trovi chi partecipa, appena ha pagato.</p>}
        <ul>
          {participants.map(({ id, name, surname, image }) => (
            <li key={id}>
              <UserRow id={id} name={name} surname={surname} image={image} />
            </li>
          ))}
        </ul>
      </section>
      <ExperienceAbout />
    </ExperienceHeader>
  );
});
