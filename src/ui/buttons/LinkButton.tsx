/*
 * Borrows the class names and data attributes of `FlatButton` for a plain anchor, which opens a
 * new tab without giving that page access to `window.opener`.
 */
import type { TextKey } from '@/i18n/Texts';
import { Text } from '../text/Text';
import { buttonColors } from './buttonColors';

interface LinkButtonProps {
  title: TextKey;
  href: string;
  /**
   * Runs on click, alongside the browser's own navigation.
   */
  onPress?: () => void;
}

/** External link that looks like a `ModalButton`. */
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
