import type { ReactNode } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { Spinner } from '@/kit/buttons/Spinner';
import { guardClicks } from '@/kit/overlays/clickGuard';
import './ActionRow.css';

interface ActionRowProps {
  icon: ReactNode;
  children: ReactNode;
  onClick: () => unknown;
  /** For destructive actions. */
  isDangerous?: boolean;
  isBusy?: boolean;
  disabled?: boolean;
  autoFocus?: boolean;
}

export function ActionRow({
  icon,
  children,
  onClick,
  isDangerous = false,
  isBusy = false,
  disabled,
  autoFocus,
}: ActionRowProps) {
  return (
    <button
      // Appears where the name form had its buttons, so a double tap on "Cancel" would also press "Delete".
      ref={guardClicks}
      type="button"
      className="ActionRow"
      data-dangerous={isDangerous || undefined}
      aria-busy={isBusy || undefined}
      disabled={disabled}
      // biome-ignore lint/a11y/noAutofocus: only set if the focused element was unmounted
      autoFocus={autoFocus}
      onClick={onClick}
    >
      <span className="ActionRow--icon">{isBusy ? <Spinner size={20} /> : icon}</span>
      <span className="ActionRow--text">{children}</span>
      <ChevronRightIcon fontSize="small" />
    </button>
  );
}
