import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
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
export const ConnectionError = observer(function ConnectionError({
  onPress,
  color = 'black',
  size = 32,
}: ConnectionErrorProps) {
  const icon = <Icon name="md-pulse" color={color} size={size} />;
  return (
    <View style="ConnectionError" role="alert">
      {onPress ? (
        <Touchable
          style="ConnectionError--retry"
          aria-label={LanguageStore.get('ConnectionError.message') as string}
          onPress={onPress}
        >
          {icon}
        </Touchable>
      ) : (
        icon
      )}
      <Text id="ConnectionError.message" style={`ts14 ${color}`} />
    </View>
  );
});
