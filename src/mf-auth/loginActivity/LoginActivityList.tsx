import useSWR from 'swr';
import { fetchUms } from '@/services/fetchers';
import { type DevicePlatform, DeviceRow } from '../devices/DeviceRow';
import { devicesSwrOptions } from '../devices/devicesSwrOptions';
import { formatTimeAgo } from '../devices/formatTimeAgo';
import { useTexts } from '../useTexts';
import { ACTIVITIES_PATH } from './activitiesPath';
import '../devices/DevicesList.css';

const systemNames = {
  IOS: 'iOS',
  ANDROID: 'Android',
  WINDOWS: 'Windows',
  MAC: 'Mac',
  UNIX: 'Unix',
  UNKNOWN: undefined,
};

interface LoginActivityRecord {
  ip?: string;
  /** In ms since 1970. */
  lastLogin?: number;
  deviceName?: string;
  osName?: keyof typeof systemNames;
  platform?: DevicePlatform;
}

function platformOf({ osName, deviceName, platform }: LoginActivityRecord): DevicePlatform | undefined {
  if (osName === 'UNKNOWN') return undefined;
  // Only registered phones have names.
  return deviceName ? 'MOBILE' : platform;
}

export function LoginActivityList() {
  const { t, i18n } = useTexts();
  const { data: records } = useSWR<LoginActivityRecord[] | null, Error, typeof devicesSwrOptions>(
    ACTIVITIES_PATH,
    fetchUms,
    devicesSwrOptions,
  );

  const nameOf = ({ deviceName, osName = 'UNKNOWN', platform }: LoginActivityRecord) => {
    if (deviceName) return deviceName;
    const device = systemNames[osName] ?? t('LoginActivity.unknown');
    const isDesktop = osName !== 'UNKNOWN' && platform === 'DESKTOP';
    return t(isDesktop ? 'LoginActivity.desktopName' : 'LoginActivity.deviceName', { device });
  };

  return (
    <ul className="DevicesList">
      {[...(records ?? [])]
        .sort((one, other) => (other.lastLogin ?? 0) - (one.lastLogin ?? 0))
        .map((record, index) => (
          <DeviceRow
            // biome-ignore lint/suspicious/noArrayIndexKey: two log-ins may have identical data
            key={index}
            name={nameOf(record)}
            platform={platformOf(record)}
            ip={record.ip && t('LoginActivity.ipAddress', { ip: record.ip })}
          >
            {record.lastLogin && <time>{formatTimeAgo(record.lastLogin, i18n.language, 'minute')}</time>}
          </DeviceRow>
        ))}
    </ul>
  );
}
