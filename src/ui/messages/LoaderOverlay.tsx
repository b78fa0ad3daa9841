import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { Spinner } from '@/kit/buttons/Spinner';
import { LoaderStore } from '@/stores/LoaderStore';
import { Overlay } from '../overlays/Overlay';
import { View } from '../page/View';
import { Text } from '../text/Text';
import './LoaderOverlay.css';

/** Covers the screen, and takes every press, while something runs that must not be done twice. */
export const LoaderOverlay = observer(function LoaderOverlay() {
  const { visible, text } = LoaderStore;
  return (
    <Overlay visible={visible} zIndex="zi40">
      <View style="LoaderOverlay" role="status">
        <Spinner size={40} />
        <Text id={runtimeKey(text)} value={text} style="black fw500" />
      </View>
    </Overlay>
  );
});
