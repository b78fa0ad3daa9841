import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useId, useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { CloseIcon } from '@/icons/CloseIcon';
import { Spinner } from '@/kit/buttons/Spinner';
import { classNames } from '@/kit/classNames';
import { DialogPaper } from '@/kit/overlays/DialogPaper';
import { Overlay } from '@/kit/overlays/Overlay';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { IconButton } from '../buttons/IconButton';
import { Image } from '../pictures/Image';
import { Text, type TextValues } from '../text/Text';
import './Modal.css';

interface ModalProps {
  /** Name in `ModalStore`. The modal is open while its state is pending. */
  target: ModalName;
  title?: TextKey;
  inject?: TextValues;
  /** Set this if the text may change while the modal is open. A new text is announced by screen readers. */
  announcedText?: string;
  /** URL or element above the title. */
  image?: ReactNode;
  children?: ReactNode;
  /** Class of the scrolling part. */
  className?: string;
  /** Width of the card on wide screens, such as "50%". */
  width?: string;
  /** Shows a close button, and closes the modal on a click outside. */
  closable?: boolean;
  /** Return false to keep the modal open. */
  onClose?: () => unknown;
  /** Replaces the action of the close button. */
  onCloseCustom?: () => unknown;
  /** Called each time the modal opens. The content is shown once the returned promise has settled. */
  init?: () => unknown;
}

function OpenModal({
  target,
  title,
  inject,
  announcedText,
  image,
  children,
  className,
  width,
  closable = false,
  onClose,
  onCloseCustom,
  init,
}: ModalProps) {
  const titleId = useId();
  const [isReady, setReady] = useState(!init);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `init` runs once per opening
  useEffect(() => {
    if (!init) return;
    (async () => init())()
      .catch(console.error)
      .finally(() => setReady(true));
  }, []);

  const close = () => {
    if (onClose?.() !== false) ModalStore.idle(target);
  };

  const header = (
    <header className="Modal--header" data-pictured={Boolean(image)} data-closable={closable || undefined}>
      {typeof image === 'string' && image ? (
        <Image source={image} className="Modal--picture" contain />
      ) : (
        image && <span className="Modal--picture">{image}</span>
      )}
      {title && (
        <h2 id={titleId} className="Modal--title">
          <Text id={title} inject={inject} />
        </h2>
      )}
      {closable && (
        <IconButton name="IconName.close" className="Modal--close" onClick={onCloseCustom ?? close}>
          <CloseIcon />
        </IconButton>
      )}
    </header>
  );

  return (
    <Overlay open onClose={closable ? close : undefined}>
      {isReady ? (
        <DialogPaper
          aria-labelledby={title && titleId}
          header={header}
          announcedText={announcedText}
          classes={{ paper: 'Modal', container: classNames('Modal--body', className) }}
          style={width ? { width: `min(max(500px, ${width}), 100% - 2 * var(--space-4))` } : undefined}
        >
          {children}
        </DialogPaper>
      ) : (
        <span className="Modal--wait">
          <Spinner size={40} />
        </span>
      )}
    </Overlay>
  );
}

/** Modal that is opened and closed through `ModalStore`. */
export const Modal = observer(function Modal(props: ModalProps) {
  return ModalStore.isPending(props.target) ? <OpenModal {...props} /> : null;
});
