import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { FacebookIcon } from '@/icons/FacebookIcon';
import { WhatsAppIcon } from '@/icons/WhatsAppIcon';
import { type ShareNetwork, sharePages } from '@/services/sharePages';
import { RoundIconButton } from '../buttons/RoundIconButton';

const icons = { WhatsApp: <WhatsAppIcon />, Facebook: <FacebookIcon /> };

interface ShareButtonProps {
  network: ShareNetwork;
  text: string;
  link: string;
  size?: number;
  /** The link isn't complete yet. */
  busy?: boolean;
  onPress?: () => unknown;
}

/** Opens the share page of a social network, with text and link filled in. */
export const ShareButton = observer(function ShareButton({
  network,
  text,
  link,
  size,
  busy,
  onPress,
}: ShareButtonProps) {
  return (
    <RoundIconButton
      aria-label={translate('ShareSocial.network', { network })}
      icon={icons[network]}
      size={size}
      busy={busy}
      outline
      onPress={() => {
        onPress?.();
        window.open(sharePages[network]({ text, link }), '_blank', 'noopener');
      }}
    />
  );
});
