import { useState } from 'react';
import useSWR from 'swr';
import { registeredFlag } from '@/device/registeredFlag';
import { urlPath } from '@/lib/urls';
import { confirmChange } from '@/services/confirmChange';
import { fetchUms } from '@/services/fetchers';
import { postUms } from '../postUms';
import { useDeviceInfo } from '../useDeviceInfo';
import { devicesPath } from './devicesPath';
import { devicesSwrOptions } from './devicesSwrOptions';
import type { RegisteredDevice } from './RegisteredDevice';

type Devices = RegisteredDevice[];

/** The user's registered devices. `rename` and `remove` reject if the change fails. */
export function useRegisteredDevices() {
  const { uuid } = useDeviceInfo();
  const path = devicesPath(uuid);
  const { data, mutate } = useSWR<Devices | null, Error, typeof devicesSwrOptions>(
    path,
    fetchUms,
    devicesSwrOptions,
  );
  const [deletingIds, setDeletingIds] = useState<readonly number[]>([]);

  /** Updates the cached list at once, then fetches it again. */
  const updateList = (change: (devices: Devices) => Devices) =>
    void mutate((current) => change(current ?? []));
  const checkDevices = (isExpected: (devices: Devices) => boolean) => async () =>
    isExpected((await fetchUms<Devices | null>(path)) ?? []);

  return {
    devices: (data ?? []).filter(({ status }) => status !== 'PENDING_VERIFICATION'),

    async rename({ id }: RegisteredDevice, name: string): Promise<void> {
      await confirmChange(
        postUms('/device/updateDevice', { deviceId: id, name }),
        checkDevices((devices) => devices.some((device) => device.id === id && device.name === name)),
      );
      updateList((devices) => devices.map((device) => (device.id === id ? { ...device, name } : device)));
    },

    async remove({ id, isCurrent }: RegisteredDevice): Promise<void> {
      setDeletingIds((ids) => [...ids, id]);
      try {
        await confirmChange(
          fetchUms(urlPath`/device/deleteUserDevice/${id}`, { method: 'DELETE' }),
          checkDevices((devices) => devices.every((device) => device.id !== id)),
        );
        if (isCurrent) await registeredFlag.remove();
        updateList((devices) => devices.filter((device) => device.id !== id));
      } finally {
        setDeletingIds((ids) => ids.filter((other) => other !== id));
      }
    },

    isDeleting: ({ id }: RegisteredDevice): boolean => deletingIds.includes(id),
  };
}
