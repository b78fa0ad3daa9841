import { useState } from 'react';
import { PencilIcon } from '@/icons/PencilIcon';
import { TrashIcon } from '@/icons/TrashIcon';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { toResult } from '@/services/AppError';
import { failureText } from '@/services/failureText';
import { serviceMessage } from '@/services/serviceMessage';
import { useDeviceName } from '../useDeviceName';
import { useTexts } from '../useTexts';
import { ActionRow } from './ActionRow';
import type { RegisteredDevice } from './RegisteredDevice';
import { RenameDeviceForm } from './RenameDeviceForm';

interface DeviceSettingsDrawerProps {
  open: boolean;
  onClose: () => void;
  device: RegisteredDevice;
  /** `onRename` and `onDelete` reject if the change fails. */
  onRename: (name: string) => Promise<void>;
  onDelete: () => Promise<void>;
  isDeleting: boolean;
}

export function DeviceSettingsDrawer({
  open,
  onClose,
  device,
  onRename,
  onDelete,
  isDeleting,
}: DeviceSettingsDrawerProps) {
  const { t } = useTexts();
  const nameOf = useDeviceName();
  const { setError } = useMicroFrontend();
  const [view, setView] = useState<'actions' | 'name' | 'actions again'>('actions');

  const remove = async () => {
    const [failure] = await toResult(onDelete());
    onClose();
    if (failure) setError(serviceMessage(failure) ?? failureText(failure));
  };

  return (
    <ResponsiveDialog open={open} onClose={onClose} classes={{ container: 'DeviceSettings' }}>
      {view === 'name' ? (
        <RenameDeviceForm
          device={device}
          onSave={onRename}
          onCancel={() => setView('actions again')}
          onSaved={onClose}
        />
      ) : (
        <>
          <h2>{nameOf(device)}</h2>
          <ActionRow
            icon={<PencilIcon fontSize="inherit" />}
            disabled={isDeleting}
            onClick={() => setView('name')}
            // Restores the focus after the user has cancelled renaming.
            autoFocus={view === 'actions again'}
          >
            {t('Devices.modifyName')}
          </ActionRow>
          <ActionRow
            icon={<TrashIcon fontSize="inherit" />}
            isDangerous
            isBusy={isDeleting}
            onClick={() => isDeleting || remove()}
          >
            {t('Devices.untrustDevice')}
          </ActionRow>
        </>
      )}
    </ResponsiveDialog>
  );
}
