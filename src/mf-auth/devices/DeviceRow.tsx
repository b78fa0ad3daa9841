import type { ReactNode } from 'react';
import { DesktopDeviceIcon } from '@/icons/DesktopDeviceIcon';
import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import './DeviceRow.css';

export type DevicePlatform = 'MOBILE' | 'DESKTOP';

const icons = { MOBILE: <PhoneDeviceIcon />, DESKTOP: <DesktopDeviceIcon /> };

interface DeviceRowProps {
  name: string;
  /** Decides about the picture; without one there is none. */
  platform?: DevicePlatform;
  ip?: string;
  /** How the device stands, or when it was used. */
  children?: ReactNode;
  /** A button at the end of the row. */
  action?: ReactNode;
}

/** An entry of a list of devices. */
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
