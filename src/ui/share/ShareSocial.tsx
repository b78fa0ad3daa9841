import { observer } from 'mobx-react-lite';
import { canShare, share } from '@/device/share';
import { translate } from '@/i18n/Translate';
import { CopyIcon } from '@/icons/CopyIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { withCopy } from '../buttons/copying';
import { RoundIconButton } from '../buttons/RoundIconButton';
import { ShareButton } from './ShareButton';
import './ShareSocial.css';

interface ShareSocialProps {
  link: string;
  text: string;
  title: string;
  /** The link isn't complete yet. */
  busy?: boolean;
}

const SIZE = 48;

export const ShareSocial = observer(function ShareSocial({ link, text, title, busy }: ShareSocialProps) {
  return (
    <div className="ShareSocial">
      <ShareButton network="WhatsApp" text={text} link={link} size={SIZE} busy={busy} />
      <ShareButton network="Facebook" text={text} link={link} size={SIZE} busy={busy} />
      <RoundIconButton
        aria-label={translate('ShareSocial.copy')}
        icon={<CopyIcon />}
        outline
        size={SIZE}
        busy={busy}
        // The link isn't visible, so the user can't copy it by hand if this fails.
        onPress={withCopy(link, undefined, true)}
      />
      {canShare() && (
        <RoundIconButton
          aria-label={translate('ShareSocial.more')}
          icon={<ShareIcon />}
          outline
          size={SIZE}
          busy={busy}
          onPress={() => share({ title, text, url: link })}
        />
      )}
    </div>
  );
});
