import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { Spinner } from '@/kit/buttons/Spinner';
import { Overlay } from '@/kit/overlays/Overlay';
import { LoaderStore } from '@/stores/LoaderStore';
import { Text } from '../text/Text';
import './LoaderOverlay.css';

/** Blocks the screen while an action is running that must not be repeated. */
export const LoaderOverlay = observer(function LoaderOverlay() {
  const { visible, text } = LoaderStore;
  return (
    <Overlay open={visible} level="blocker">
      <div className="LoaderOverlay" role="status">
        <Spinner size={40} />
        <Text id={runtimeKey(text)} value={text} />
      </div>
    </Overlay>
  );
});
