import { toResult } from '@/services/AppError';
import { fetchUms } from '@/services/fetchers';
import type { UserInfo } from '@/services/records';
import { isDeviceRegistered } from '../isDeviceRegistered';
import { useDeviceInfo } from '../useDeviceInfo';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { Advantage } from './Advantage';
import { useDeviceRegistration } from './DeviceRegistrationContext';

/** Explains the registration, then skips the steps that are already done. */
export function IntroStep() {
  const { t } = useTexts();
  const { uuid } = useDeviceInfo();
  const [, { move, attempt }] = useDeviceRegistration();
  const reportFailure = useReportFailure();

  const begin = async () => {
    const isCurrent = attempt();
    const [failure, responses] = await toResult(
      Promise.all([isDeviceRegistered(uuid), fetchUms<UserInfo | undefined>('/getUserInfo')]),
    );
    if (!isCurrent()) return undefined;
    if (!responses) return reportFailure(failure);
    const [isRegistered, user] = responses;
    if (isRegistered) return move({ step: 7 });
    return move(user?.cellphone ? { step: 4, phone: user.cellphone } : { step: 2 });
  };

  return (
    <Advantage label={t('PinLogin.Continue')} onClick={begin}>
      {t('PinLogin.Step1Description')}
    </Advantage>
  );
}
