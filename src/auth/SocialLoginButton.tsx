import type { ReactNode } from 'react';
import './SocialLoginButton.css';

interface SocialLoginButtonProps {
  name: string;
  /** The provider's mark. */
  icon: ReactNode;
  onClick: () => void;
  children: ReactNode;
}

export function SocialLoginButton({ icon, children, ...button }: SocialLoginButtonProps) {
  return (
    <button type="button" {...button} className="SocialLoginButton">
      {icon}
      <span>{children}</span>
    </button>
  );
}
