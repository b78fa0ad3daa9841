import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { ChatIcon } from '@/icons/ChatIcon';
import type { IconProps } from '@/icons/IconFrame';
import { NotificationsIcon } from '@/icons/NotificationsIcon';
import { WalletIcon } from '@/icons/WalletIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useLeaveForGroup } from '../useLeaveForGroup';
import { useWizard } from '../useWizard';
import { useWizardTexts } from '../useWizardTexts';
import './FinishStep.css';

const duties: [ComponentType<IconProps>, 'notification' | 'message' | 'renewal'][] = [
  [NotificationsIcon, 'notification'],
  [ChatIcon, 'message'],
  [WalletIcon, 'renewal'],
];

export const FinishStep = observer(function FinishStep() {
  const { t } = useWizardTexts();
  const leaveForGroup = useLeaveForGroup();
  const { isCustom, draft } = useWizard();
  return (
    <>
      <h2>{t(`Create.finish.${isCustom ? 'toApprove' : 'title'}`, { name: draft.group?.title })}</h2>
      <ul className="FinishStep">
        {duties.map(([Icon, name]) => (
          <li key={name}>
            <span className="FinishStep--icon">
              <Icon color="inherit" />
            </span>
            {t(`Create.finish.${name}`)}
          </li>
        ))}
      </ul>
      <div className="WizardStep--buttons">
        <FlatButton variant="contained" fullWidth onClick={leaveForGroup}>
          {t('Create.finish.goGroup')}
        </FlatButton>
      </div>
    </>
  );
});
