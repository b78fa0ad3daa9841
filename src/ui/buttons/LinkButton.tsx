import type { TextKey } from '@/i18n/Texts';
import { Text } from '../text/Text';
import { buttonColors } from './buttonColors';

interface LinkButtonProps {
  title: TextKey;
  /** A page outside the app. */
  href: string;
  onPress?: () => void;
}

/** A link that looks like the button at the foot of a modal. */
export const LinkButton = ({ title, href, onPress }: LinkButtonProps) => (
  <a
    className="FlatButton"
    data-variant="contained"
    data-full-width
    style={buttonColors('violet')}
    href={href}
    target="_blank"
    rel="noopener"
    onClick={onPress}
  >
    <span className="FlatButton--label">
      <Text id={title} casing="upper" />
    </span>
  </a>
);
