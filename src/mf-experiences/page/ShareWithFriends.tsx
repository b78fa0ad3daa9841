import { GiftIcon } from '@/icons/GiftIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { useExperienceState } from '../ExperienceState';
import { IconRow } from './IconRow';

export function ShareWithFriends() {
  const { change } = useExperienceState();
  return (
    <section>
      <IconRow icon={<GiftIcon />}>
        <b>Ideale per le coppie o gruppi di amici</b>
      </IconRow>
      <p>Coinvolgi la persona che ami o i tuoi amici a partecipare a questa attività.</p>
      <button type="button" className="ShareWithFriends" onClick={() => change({ isSharing: true })}>
        Clicca qui per condividere il link
        <ShareIcon fontSize="small" />
      </button>
    </section>
  );
}
