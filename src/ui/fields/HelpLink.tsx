import type { TextKey } from '@/i18n/Texts';
import type { ColorName } from '@/kit/theme';
import { TextButton } from '../buttons/TextButton';
import { Icon } from '../pictures/Icon';

interface HelpLinkProps {
  onPressHelp: () => unknown;
  text: TextKey;
  iconName?: string;
  iconColor?: ColorName;
  className?: string;
}

export const HelpLink = ({ onPressHelp, text, iconName, iconColor, className }: HelpLinkProps) => (
  <TextButton
    id={text}
    value={text}
    className={className}
    endIcon={iconName && <Icon name={iconName} color={iconColor} size={20} />}
    onPress={onPressHelp}
  />
);
