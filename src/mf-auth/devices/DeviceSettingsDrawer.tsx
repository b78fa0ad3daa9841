import { useLayoutEffect, useState } from 'react';
import { registeredFlag } from '@/device/registeredFlag';
import { PencilIcon } from '@/icons/PencilIcon';
import { TrashIcon } from '@/icons/TrashIcon';
import { useAction } from '@/kit/buttons/useAction';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { address } from '@/lib/address';
import { toResult } from '@/services/AppError';
import { fetchUms } from '@/services/fetchers';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { ActionRow } from './ActionRow';
import type { RegisteredDevice } from './RegisteredDevice';
import { RenameDeviceForm } from './RenameDeviceForm';

interface DeviceSettingsDrawerProps {
  open: boolean;
  onClose: () => void;
  device: RegisteredDevice;
  onRename: (name: string) => void;
  onDelete: () => void;
}

/** Renames or deletes a device. */
export function DeviceSettingsDrawer({
  open,
  onClose,
  device,
  onRename,
  onDelete,
}: DeviceSettingsDrawerProps) {
  const { t } = useTexts();
  const reportFailure = useReportFailure();
  const [isRenaming, setRenaming] = useState(false);

  // Not when it closes: that is still to be seen.
  useLayoutEffect(() => {
    if (open) setRenaming(false);
  }, [open]);

  const { run: remove, isBusy } = useAction(async () => {
    const [failure] = await toResult(
      fetchUms(address`/device/deleteUserDevice/${device.id}`, { method: 'DELETE' }),
    );
    onClose();
    if (failure) return reportFailure(failure);
    if (device.isCurrent) await registeredFlag.remove();
    return onDelete();
  });

  return (
    <ResponsiveDialog open={open} onClose={onClose} classes={{ container: 'DeviceSettings' }}>
      {isRenaming ? (
        <RenameDeviceForm
          device={device}
          onCancel={() => setRenaming(false)}
          onSaved={(name) => {
            onClose();
            onRename(name);
          }}
        />
      ) : (
        <>
          <h2>{device.name || device.model}</h2>
          <ActionRow
            icon={<PencilIcon fontSize="inherit" />}
            disabled={isBusy}
            onClick={() => setRenaming(true)}
          >
            {t('Devices.modifyName')}
          </ActionRow>
          <ActionRow icon={<TrashIcon fontSize="inherit" />} isDangerous isBusy={isBusy} onClick={remove}>
            {t('Devices.untrustDevice')}
          </ActionRow>
        </>
      )}
    </ResponsiveDialog>
  );
}
