import { observer } from 'mobx-react-lite';
import { createPortal } from 'react-dom';
import { runtimeKey } from '@/i18n/Texts';
import { staysInReach } from '@/kit/overlays/overlayStack';
import { isLight } from '@/kit/theme';
import { regexTable } from '@/lib/regexTable';
import { ToastStore } from '@/stores/ToastStore';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import './Toast.css';

function press() {
  const { link } = ToastStore;
  ToastStore.kill();
  if (regexTable.link.test(link)) window.open(link, '_blank', 'noopener');
}

/** The bar at the top of the screen that shows what `ToastStore` holds, above everything else. */
export const Toast = observer(function Toast() {
  const { color, hint, icon, inject, opacity, translateY } = ToastStore;
  const isShown = opacity > 0;

  return createPortal(
    <div role="status" {...staysInReach}>
      {isShown && (
        <Touchable
          className="Toast"
          style={{
            opacity,
            transform: `translate(-50%, ${-translateY}px)`,
            background: `var(--${color})`,
            color: isLight(color) ? 'var(--black)' : 'var(--white)',
          }}
          onPress={press}
        >
          {typeof hint === 'string' ? (
            <Text id={runtimeKey(hint)} value={hint} inject={inject ? [inject].flat() : undefined} />
          ) : (
            hint
          )}
          <Icon name={icon} />
        </Touchable>
      )}
    </div>,
    document.body,
  );
});
