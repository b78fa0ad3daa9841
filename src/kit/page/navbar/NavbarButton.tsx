/*
 * Shows an icon with a caption inside one rounded button, and marks the active entry both by
 * colour and by `aria-current`, which is left out entirely while the entry is inactive.
 */
import type { ReactNode } from 'react';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import './NavbarButton.css';

interface NavbarButtonProps {
  label: string;
  children: ReactNode;
  active?: boolean;
  onClick: () => void;
}

export function NavbarButton({ label, children, active = false, onClick }: NavbarButtonProps) {
  return (
    <MvIconButton
      className="NavbarButton"
      shape="rounded"
      color={active ? 'primary' : 'default'}
      aria-current={active ? 'page' : undefined}
      onClick={onClick}
    >
      {children}
      <span className="NavbarButton--label">{label}</span>
    </MvIconButton>
  );
}
