import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { Text } from './Text';
import { View } from './View';
import './ConnectionError.css';

export interface ConnectionErrorProps {
  /** Loads again what failed. */
  onPress?: () => unknown;
  /** A colour name of the app's style sheet. */
  color?: string;
  size?: number;
}

/** Stands in place of content whose loading failed. */
export function ConnectionError({ onPress, color = 'black', size = 32 }: ConnectionErrorProps) {
  const icon = <Icon name="md-pulse" color={color} size={size} />;
  return (
    <View style="ConnectionError" role="alert">
      {onPress ? (
        <IconButton name="IconName.retry" onClick={onPress}>
          {icon}
        </IconButton>
      ) : (
        icon
      )}
      <Text id="ConnectionError.message" style={`ts14 ${color}`} />
    </View>
  );
}
