import type { ComponentType, MouseEventHandler } from 'react';
import { AlertIcon } from '@/icons/AlertIcon';
import { BanknoteIcon } from '@/icons/BanknoteIcon';
import { CameraIcon } from '@/icons/CameraIcon';
import { CardIcon } from '@/icons/CardIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { ChevronUpIcon } from '@/icons/ChevronUpIcon';
import { CloseCircleIcon } from '@/icons/CloseCircleIcon';
import { CloseIcon } from '@/icons/CloseIcon';
import { EnterIcon } from '@/icons/EnterIcon';
import { HourglassIcon } from '@/icons/HourglassIcon';
import type { IconProps } from '@/icons/IconFrame';
import { InfoIcon } from '@/icons/InfoIcon';
import { LockIcon } from '@/icons/LockIcon';
import { MagnifierIcon } from '@/icons/MagnifierIcon';
import { PaperPlaneIcon } from '@/icons/PaperPlaneIcon';
import { PauseIcon } from '@/icons/PauseIcon';
import { PencilIcon } from '@/icons/PencilIcon';
import { PlayIcon } from '@/icons/PlayIcon';
import { PulseIcon } from '@/icons/PulseIcon';
import { QuestionIcon } from '@/icons/QuestionIcon';
import { RadioOffIcon } from '@/icons/RadioOffIcon';
import { RadioOnIcon } from '@/icons/RadioOnIcon';
import { SecretIcon } from '@/icons/SecretIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { StarIcon } from '@/icons/StarIcon';
import { type ColorName, colorNamed } from '@/kit/theme';

export const iconsByName = {
  'ios-alert': AlertIcon,
  'ios-arrow-down': ChevronDownIcon,
  'ios-arrow-forward': ChevronRightIcon,
  'ios-arrow-up': ChevronUpIcon,
  'ios-card': CardIcon,
  'ios-cash': BanknoteIcon,
  'ios-checkmark-circle': CheckCircleIcon,
  'ios-hourglass': HourglassIcon,
  'ios-information-circle': InfoIcon,
  'ios-information-circle-outline': InfoIcon,
  'ios-pause': PauseIcon,
  'ios-play': PlayIcon,
  'md-camera': CameraIcon,
  'md-checkmark': CheckmarkIcon,
  'md-checkmark-circle-outline': CheckCircleIcon,
  'md-close': CloseIcon,
  'md-close-circle': CloseCircleIcon,
  'md-create': PencilIcon,
  'md-help-circle': QuestionIcon,
  'md-information-circle': InfoIcon,
  'md-key': SecretIcon,
  'md-lock': LockIcon,
  'md-log-in': EnterIcon,
  'md-pulse': PulseIcon,
  'md-radio-button-off': RadioOffIcon,
  'md-radio-button-on': RadioOnIcon,
  'md-search': MagnifierIcon,
  'md-send': PaperPlaneIcon,
  'md-share': ShareIcon,
  'md-star': StarIcon,
} satisfies Record<string, ComponentType<IconProps>>;

interface NamedIconProps {
  name: string;
  color?: ColorName;
  size?: number;
  className?: string;
  onPress?: MouseEventHandler<SVGSVGElement>;
}

/** Icon by name, as used in stores and older screens. */
export function Icon({ name, color, size = 24, className, onPress }: NamedIconProps) {
  const IconComponent = (iconsByName as Record<string, ComponentType<IconProps>>)[name];
  if (!IconComponent) return null;
  const style = { color: color && colorNamed(color), fontSize: `${size / 16}rem` };
  return <IconComponent className={className} style={style} onClick={onPress} />;
}
