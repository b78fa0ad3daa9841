import { FlatButton } from '@/kit/buttons/FlatButton';
import { classNames } from '@/kit/classNames';
import type { ColorName } from '@/kit/theme';
import { type FailureKind, failureKind } from '@/services/AppError';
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
  color?: ColorName;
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
    <div className={classNames('ConnectionError', isPage && 'ConnectionError--page')} role="alert">
      <Icon name="md-pulse" color={color} size={size} />
      <Text id={reasons[failureKind(failure)]} color={color} />
      {onPress && (
        <FlatButton variant="outlined" size="small" busy={isRetrying} onClick={() => onPress()}>
          <Text id="IconName.retry" />
        </FlatButton>
      )}
    </div>
  );
}
