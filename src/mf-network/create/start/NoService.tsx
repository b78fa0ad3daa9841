import { CustomIllustration } from '@/icons/CustomIllustration';
import { NotFoundIllustration } from '@/icons/NotFoundIllustration';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useOpenWizard } from './useOpenWizard';
import { useStartTexts } from './useStartTexts';
import './NoService.css';

/** Empty state of the service search. Offers a custom group instead. */
export function NoService() {
  const { t } = useStartTexts();
  const openWizard = useOpenWizard();
  return (
    <div className="NoService">
      <NotFoundIllustration />
      <h2>{t('Create.noResult.title')}</h2>
      <p>{t('Create.noResult.body')}</p>
      <section className="NoService--custom">
        <CustomIllustration />
        <h3>{t('Create.customGroup')}</h3>
        <p>{t('Create.customGroupDescription')}</p>
        <FlatButton variant="outlined" fullWidth onClick={() => openWizard('custom')}>
          {t('Create.createGroup')}
        </FlatButton>
      </section>
    </div>
  );
}
