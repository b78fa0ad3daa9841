import type { ReactNode } from 'react';
import { DesktopDeviceIcon } from '@/icons/DesktopDeviceIcon';
import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import './DeviceRow.css';

export type DevicePlatform = 'MOBILE' | 'DESKTOP';

const icons = { MOBILE: <PhoneDeviceIcon />, DESKTOP: <DesktopDeviceIcon /> };

interface DeviceRowProps {
  name: string;
  /** Determines the icon. Without a platform there is none. */
  platform?: DevicePlatform;
  ip?: string;
  /** Status of the device, or time of its last use. */
  children?: ReactNode;
  action?: ReactNode;
}

/** List item for a device or a log-in. */
export function DeviceRow({ name, platform, ip, children, action }: DeviceRowProps) {
  return (
    <li className="DeviceRow">
      <span className="DeviceRow--picture">{platform && icons[platform]}</span>
      <div className="DeviceRow--texts">
        <span className="DeviceRow--name">{name}</span>
        {ip && <span>{ip}</span>}
        {children}
      </div>
      {action}
    </li>
  );
}
