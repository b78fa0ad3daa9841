import { observer } from 'mobx-react-lite';
import { createPortal } from 'react-dom';
import { runtimeKey } from '@/i18n/Texts';
import { staysInReach } from '@/kit/overlays/overlayStack';
import { regexTable } from '@/lib/regexTable';
import { ToastStore } from '@/stores/ToastStore';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import './Toast.css';

const lightColors = ['white', 'light-gray'];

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
    <div className="old-app" role="status" {...staysInReach}>
      {isShown && (
        <Touchable
          style={`Toast bg-${color} ${lightColors.includes(color) ? 'black' : 'white'}`}
          animated={{ opacity, transform: `translate(-50%, ${-translateY}px)` }}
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
