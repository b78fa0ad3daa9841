import { FlatButton } from '@/kit/buttons/FlatButton';
import { classNames } from '@/kit/classNames';
import { type FailureKind, failureKind } from '@/services/AppError';
import { View } from '../page/View';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import './ConnectionError.css';

const reasons = {
  unanswered: 'ConnectionError.message',
  busy: 'Error.HTTP.RATE_LIMITER_EXCEED',
  refused: 'Error.generic',
  unauthorised: 'Error.generic',
} as const satisfies Record<FailureKind, string>;

interface ConnectionErrorProps {
  /** Why it failed; without a reason the connection is to blame. */
  failure?: unknown;
  /** Loads again what failed. */
  onPress?: () => unknown;
  /** It is being loaded again, whoever asked for that. */
  isRetrying?: boolean;
  /** A colour name of the app's style sheet. */
  color?: string;
  size?: number;
  /** Stands alone on the screen. */
  isPage?: boolean;
}

/** Stands in place of content whose loading failed. */
export function ConnectionError({
  failure,
  onPress,
  isRetrying,
  color = 'black',
  size = 32,
  isPage = false,
}: ConnectionErrorProps) {
  return (
    <View style={classNames('ConnectionError', isPage && 'ConnectionError--page')} role="alert">
      <Icon name="md-pulse" color={color} size={size} />
      <Text id={reasons[failureKind(failure)]} style={`ts14 ${color}`} />
      {onPress && (
        <FlatButton variant="outlined" size="small" busy={isRetrying} onClick={() => onPress()}>
          <Text id="IconName.retry" />
        </FlatButton>
      )}
    </View>
  );
}
