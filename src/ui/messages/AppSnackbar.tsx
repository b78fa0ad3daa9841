import { observer } from 'mobx-react-lite';
import type { ComponentType, CSSProperties } from 'react';
import { AlertIcon } from '@/icons/AlertIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { InfoIcon } from '@/icons/InfoIcon';
import { logoImage } from '@/icons/logoImage';
import { NotificationsIcon } from '@/icons/NotificationsIcon';
import { SettingsIcon } from '@/icons/SettingsIcon';
import { WarningIcon } from '@/icons/WarningIcon';
import { MessageLayer } from '@/kit/messages/MessageLayer';
import { guardMovedRow } from '@/kit/overlays/clickGuard';
import { type SnackbarProps, SnackbarStore } from '@/stores/SnackbarStore';
import './AppSnackbar.css';

const Logo = () => <img src={logoImage} alt="" width="28" height="28" />;
const Wheel = () => <SettingsIcon color="inherit" />;

const icons: Record<string, ComponentType> = {
  info: InfoIcon,
  warning: WarningIcon,
  error: AlertIcon,
  success: CheckCircleIcon,
  bell: NotificationsIcon,
  settings: Wheel,
  logo: Logo,
};

/** Unknown icon names fall back to the icon of the variant. */
const iconOf = ({ icon, variant = 'default' }: SnackbarProps): ComponentType =>
  (typeof icon === 'string' ? icons[icon] : icon) ?? icons[variant] ?? Logo;

function Snackbar({ snackbar }: { snackbar: SnackbarProps }) {
  const { message, title, onClick, variant = 'default', color, actions = [] } = snackbar;
  const Icon = iconOf(snackbar);
  const Message = onClick ? 'button' : 'div';
  return (
    <div
      className="AppSnackbar--panel"
      data-variant={color ? 'own' : variant}
      style={color ? ({ '--color': color } as CSSProperties) : undefined}
    >
      <Message
        className="AppSnackbar--message"
        {...(onClick && { type: 'button', onClick: () => onClick() })}
      >
        <Icon />
        <span className="AppSnackbar--text">
          {title && <span className="AppSnackbar--title">{title}</span>}
          <span className="AppSnackbar--body">{message}</span>
        </span>
      </Message>
      {actions.length > 0 && (
        // Covers what the user may be about to press, even the actions of the previous snackbar.
        <div ref={guardMovedRow} className="AppSnackbar--actions">
          {actions.map(({ label, icon, onClick: runAction }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the actions of one snackbar never change
            <button key={index} type="button" onClick={() => runAction()}>
              {icon}
              {label}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}

/**
 * Shows the current message of `SnackbarStore` for `autoHideDuration` ms, or until the user clicks elsewhere.
 */
const AppSnackbar = observer(function AppSnackbar({
  autoHideDuration = 15_000,
}: {
  autoHideDuration?: number;
}) {
  const { snackbar, isOpen, count } = SnackbarStore;
  return (
    <MessageLayer
      open={isOpen}
      time={autoHideDuration}
      onClose={SnackbarStore.closeSnackbar}
      restartBy={count}
      className="AppSnackbar"
    >
      <Snackbar key={count} snackbar={snackbar} />
    </MessageLayer>
  );
});

export default AppSnackbar;
