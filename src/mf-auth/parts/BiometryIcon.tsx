import type { BiometryKind } from '@/device/biometrics';
import { FaceScanIcon } from '@/icons/FaceScanIcon';
import { FingerprintIcon } from '@/icons/FingerprintIcon';
import type { IconProps } from '@/icons/IconFrame';
import { LockIcon } from '@/icons/LockIcon';

const icons = {
  NONE: LockIcon,
  TOUCH_ID: FingerprintIcon,
  FACE_ID: FaceScanIcon,
  FINGERPRINT: FingerprintIcon,
  FACE_AUTHENTICATION: FaceScanIcon,
  IRIS_AUTHENTICATION: FaceScanIcon,
  MULTIPLE: FingerprintIcon,
};

export function BiometryIcon({ kind, ...icon }: IconProps & { kind: BiometryKind }) {
  const Icon = icons[kind];
  return <Icon {...icon} />;
}
