import { Button } from './Button';
import { Icon } from './Icon';
import { Text } from './Text';
import { View } from './View';
import './ConnectionError.css';

export interface ConnectionErrorProps {
  /** Loads again what failed. */
  onPress?: () => unknown;
  /** A colour name of the app's style sheet. */
  color?: string;
  size?: number;
  /** Stands alone on the screen. */
  isPage?: boolean;
}

/** Stands in place of content whose loading failed. */
export function ConnectionError({
  onPress,
  color = 'black',
  size = 32,
  isPage = false,
}: ConnectionErrorProps) {
  return (
    <View style={`ConnectionError ${isPage ? 'ConnectionError--page' : ''}`.trim()} role="alert">
      <Icon name="md-pulse" color={color} size={size} />
      <Text id="ConnectionError.message" style={`ts14 ${color}`} />
      {onPress && <Button title="IconName.retry" lower outline onPress={onPress} />}
    </View>
  );
}
