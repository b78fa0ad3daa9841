import { type ComponentType, useEffect } from 'react';
import { blockUnsolicitedPrompts } from '@/device/promptQueue';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useOnServiceBack } from '@/kit/hooks/useOnServiceBack';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthStore } from '@/stores/auth/AuthStore';
import { lazyPicture } from '@/ui/pictures/lazyPicture';
import { failureScreenTexts } from './failureScreenTexts';
import './FailureScreen.css';

/** Expired sessions and outdated builds aren't listed, as they are redirected instead. */
type Reason = 'unanswered' | 'refused';

const pictures: Record<Reason, ComponentType> = {
  unanswered: lazyPicture(async () => (await import('@/icons/OfflineIllustration')).OfflineIllustration),
  refused: lazyPicture(async () => (await import('@/icons/LockedIllustration')).LockedIllustration),
};

interface FailureScreenProps {
  reason: Reason;
  onRetry?: () => unknown;
}

/** Full-page error message with the matching actions. Replaces the whole app or one screen. */
export function FailureScreen({ reason, onRetry }: FailureScreenProps) {
  const { t } = useLocalTranslations('FailureScreen', failureScreenTexts);
  useOnServiceBack(undefined, reason === 'unanswered' ? onRetry : undefined);
  useEffect(blockUnsolicitedPrompts, []);
  const Picture = pictures[reason];
  const actions = [
    reason === 'refused' && { name: 'logOut', go: AppShellStore.clearStorage },
    onRetry && { name: 'retry', go: onRetry },
    reason === 'unanswered' && AuthStore.token && { name: 'logOut', go: AppShellStore.clearStorage },
  ].filter((action) => typeof action === 'object');

  return (
    <div className="FailureScreen" role="alert">
      <Picture />
      <h1>{t(`${reason}.title`)}</h1>
      <p>{t(`${reason}.text`)}</p>
      {actions.map(({ name, go }, index) => (
        <FlatButton key={name} variant={index === 0 ? 'contained' : undefined} fullWidth onClick={() => go()}>
          {t(name)}
        </FlatButton>
      ))}
    </div>
  );
}
