import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useId, useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { CloseIcon } from '@/icons/CloseIcon';
import { Spinner } from '@/kit/buttons/Spinner';
import { classNames } from '@/kit/classNames';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { IconButton } from '../buttons/IconButton';
import { View } from '../page/View';
import { Image } from '../pictures/Image';
import { Text, type TextValues } from '../text/Text';
import { Overlay } from './Overlay';
import { OverlayCard } from './OverlayCard';
import './Modal.css';

interface ModalProps {
  /** The modal's name: it is shown while its entry in `ModalStore` is pending. */
  target: ModalName;
  title?: TextKey;
  inject?: TextValues;
  /** Above the title: an address, or a drawing. */
  image?: ReactNode;
  imageStyle?: string;
  children?: ReactNode;
  style?: string;
  width?: string;
  /** Shows the close button, and lets a press beside the card close the modal. */
  closable?: boolean;
  zIndex?: string;
  onClose?: () => unknown;
  /** Runs instead of closing when the close button is pressed. */
  onCloseCustom?: () => unknown;
  /** Runs each time the modal opens; the card waits for it. */
  init?: () => unknown;
}

function OpenModal({
  target,
  title,
  inject,
  image,
  imageStyle,
  children,
  style,
  width = 'lg-wp30',
  closable = false,
  zIndex,
  onClose,
  onCloseCustom,
  init,
}: ModalProps) {
  const titleId = useId();
  const [isReady, setReady] = useState(!init);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs once an opening
  useEffect(() => {
    if (!init) return;
    (async () => init())()
      .catch(console.error)
      .finally(() => setReady(true));
  }, []);

  const close = () => {
    onClose?.();
    ModalStore.idle(target);
  };

  return (
    <Overlay visible zIndex={zIndex} onRequestClose={closable ? close : undefined}>
      {isReady ? (
        <OverlayCard style={width} aria-labelledby={title && titleId}>
          {closable && (
            <IconButton name="IconName.close" className="Modal--close" onClick={onCloseCustom ?? close}>
              <CloseIcon />
            </IconButton>
          )}
          <header className="Modal--header" data-pictured={Boolean(image)}>
            {typeof image === 'string' && image ? (
              <Image source={image} style={classNames('Modal--picture', imageStyle)} contain />
            ) : (
              image && <span className={classNames('Modal--picture', imageStyle)}>{image}</span>
            )}
            {title && (
              <h2 id={titleId} className="Modal--title">
                <Text id={title} inject={inject} />
              </h2>
            )}
          </header>
          <View style={classNames('Modal--body', style)}>{children}</View>
        </OverlayCard>
      ) : (
        <span className="white">
          <Spinner size={40} />
        </span>
      )}
    </Overlay>
  );
}

/** The frame of every modal that is opened through `ModalStore`. */
export const Modal = observer(function Modal(props: ModalProps) {
  return ModalStore.isPending(props.target) ? <OpenModal {...props} /> : null;
});
