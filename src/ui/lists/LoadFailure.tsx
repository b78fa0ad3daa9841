/*
 * Turns an unknown failure into a translated explanation with a retry button. `failureKind` sorts
 * the failure into a kind, and the table maps that to a text key.
 */
import { Translate } from '@/i18n/Translate';
import { PulseIcon } from '@/icons/PulseIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { type FailureKind, failureKind } from '@/services/AppError';
import './LoadFailure.css';

/**
 * `satisfies` demands an entry for each `FailureKind`, so a newly added kind fails type checking
 * until it has a text here.
 */
const reasons = {
  unanswered: 'ConnectionError.message',
  busy: 'Error.HTTP.RATE_LIMITER_EXCEED',
  refused: 'Error.generic',
  unauthorised: 'Error.generic',
} as const satisfies Record<FailureKind, string>;

export interface LoadFailureProps {
  failure: unknown;
  onRetry: () => unknown;
  isRetrying?: boolean;
}

/** Stands where items should be: says why they are missing and lets the user try again. */
export function LoadFailure({ failure, onRetry, isRetrying }: LoadFailureProps) {
  return (
    <div className="LoadFailure" role="alert">
      <PulseIcon fontSize="large" />
      <Translate name={reasons[failureKind(failure)]} component="p" />
      <FlatButton variant="outlined" size="small" busy={isRetrying} onClick={onRetry}>
        <Translate name="NoConnection.button" />
      </FlatButton>
    </div>
  );
}
