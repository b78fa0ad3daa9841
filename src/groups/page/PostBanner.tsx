import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import './PostBanner.css';

interface PostBannerProps {
  icon?: ReactNode;
  title: TextKey;
  button: TextKey;
  onPress: () => void;
}

export const PostBanner = ({ icon, title, button, onPress }: PostBannerProps) => (
  <div className="PostBanner">
    {icon}
    <Text id={title} className="PostBanner--title" />
    <TextButton id={button} variant="outlined" className="PostBanner--button" onPress={onPress} />
  </div>
);
