import type { SharingService } from '@/services/groups/catalogue';
import { serviceImage } from '@/services/groups/serviceImages';
import { useOpenWizard } from './useOpenWizard';
import { useStartTexts } from './useStartTexts';
import './ServiceWithImage.css';

/** Button that opens the wizard for a service. Disabled if the user already has a group for it. */
export function ServiceWithImage({ service }: { service: SharingService }) {
  const openWizard = useOpenWizard();
  const { t } = useStartTexts();
  const { tag, name, canCreate } = service;
  return (
    <button
      type="button"
      className="ServiceWithImage"
      disabled={canCreate !== true}
      onClick={() => openWizard(tag)}
    >
      <span className="ServiceWithImage--picture">
        <img src={serviceImage(service)} alt="" loading="lazy" />
      </span>
      <span className="ServiceWithImage--name">{tag === 'custom' ? t('Create.custom.title') : name}</span>
    </button>
  );
}
