import { Button, type ButtonProps } from './Button';

/** Full-width button at the bottom of a modal or form. */
export const ModalButton = (button: ButtonProps) => <Button fullWidth {...button} />;
