import { classNames } from '@/kit/classNames';
import { Button, type ButtonProps } from './Button';

interface ModalButtonProps extends ButtonProps {
  /** Width class. */
  width?: string;
}

/** The button at the foot of a modal or a form, as wide as it unless told otherwise. */
export function ModalButton({ width = 'wp100', style, ...button }: ModalButtonProps) {
  return <Button {...button} style={classNames(width, style)} />;
}
