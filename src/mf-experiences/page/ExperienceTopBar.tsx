import { ChatIcon } from '@/icons/ChatIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { BackButton } from '@/kit/page/topBar/BackButton';
import { useGoBack } from '@/kit/page/useGoBack';
import type { ExperienceAdmin } from '../ExperienceRecord';
import { useExperienceState } from '../ExperienceState';
import { AdminSummary } from './AdminSummary';

interface ExperienceTopBarProps {
  admin: ExperienceAdmin;
  onContact: () => void;
}

export function ExperienceTopBar({ admin, onContact }: ExperienceTopBarProps) {
  const goBack = useGoBack();
  const { change } = useExperienceState();
  return (
    <header className="ExperienceTopBar">
      <BackButton onBack={goBack} />
      <AdminSummary admin={admin} />
      <MvIconButton color="primary" aria-label="Contatta l’organizzatore" onClick={onContact}>
        <ChatIcon />
      </MvIconButton>
      <MvIconButton color="primary" aria-label="Condividi" onClick={() => change({ isSharing: true })}>
        <ShareIcon />
      </MvIconButton>
    </header>
  );
}
