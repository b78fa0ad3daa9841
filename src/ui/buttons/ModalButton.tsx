import { Button, type ButtonProps } from './Button';

/** The button at the foot of a modal or a form, as wide as it. */
export const ModalButton = (button: ButtonProps) => <Button fullWidth {...button} />;
