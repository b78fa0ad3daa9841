import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { BackButton } from '@/kit/page/topBar/BackButton';
import './StepTitle.css';

export const StepTitle = ({ title, onBack }: { title: TextKey; onBack: () => void }) => (
  <>
    <header className="StepTitle">
      <BackButton onBack={onBack} />
      <h2>
        <Translate name="MigrateNetflix.title" />
      </h2>
    </header>
    <h3>
      <Translate name={title} />
    </h3>
  </>
);
