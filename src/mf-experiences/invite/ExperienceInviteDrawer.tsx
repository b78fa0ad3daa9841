import { copyText } from '@/device/clipboard';
import { isNative } from '@/device/platform';
import { share } from '@/device/share';
import { PeopleIllustration } from '@/icons/PeopleIllustration';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { withQuery } from '@/lib/urls';
import { useExperienceState } from '../ExperienceState';
import { type Channel, shareChannels } from './channels';
import './ExperienceInviteDrawer.css';

const ShareChannels = ({ link }: { link: string }) => (
  <ul className="ShareChannels">
    {Object.entries<Channel>(shareChannels).map(([name, { shareUrlOf, color, icon }]) => (
      <li key={name}>
        <a href={shareUrlOf(link)} target="_blank" rel="noopener noreferrer">
          <svg viewBox="0 0 48 48" aria-hidden style={{ background: color }}>
            {icon}
          </svg>
          {name}
        </a>
      </li>
    ))}
  </ul>
);

/** Link to the page. For a date shared from the booking, the link opens the step `slot`. */
function useShareLink(): string {
  const { steps, sharedDate } = useExperienceState();
  const { origin, pathname } = window.location;
  const isOfDate = steps.length > 0 && sharedDate !== null;
  return withQuery(origin + pathname, isOfDate ? { date: sharedDate, modal: 'slot' } : {});
}

export function ExperienceInviteDrawer() {
  const { isSharing, change } = useExperienceState();
  const link = useShareLink();
  return (
    <ResponsiveDialog
      open={isSharing}
      onClose={() => change({ isSharing: false })}
      lang="it"
      classes={{ container: 'ExperienceInvite' }}
    >
      <h2>Invita altri amici!</h2>
      <div className="ExperienceInvite--picture">
        <PeopleIllustration />
      </div>
      <p>
        <b>Suggerisci questa attività</b>
        <br />
        <small>Invita altri amici ad unirsi al divertimento!</small>
      </p>
      <div className="ExperienceInvite--link">
        <input readOnly value={link} aria-label="Link" onFocus={({ target }) => target.select()} />
        <button type="button" className="ExperienceBooking--link" onClick={() => copyText(link)}>
          copia
        </button>
      </div>
      {isNative() ? (
        <FlatButton
          variant="contained"
          fullWidth
          onClick={() =>
            share({
              title: 'See cool stuff',
              text: 'Really awesome thing you need to see right meow',
              url: link,
              dialogTitle: 'Share with buddies',
            })
          }
        >
          Share
        </FlatButton>
      ) : (
        <ShareChannels link={link} />
      )}
    </ResponsiveDialog>
  );
}
