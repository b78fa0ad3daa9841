/*
 * Defaults to full width, which a passed `fullWidth` can override.
 */
import { Button, type ButtonProps } from './Button';

export const ModalButton = (button: ButtonProps) => <Button fullWidth {...button} />;
