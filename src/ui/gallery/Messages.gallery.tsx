/*
 * Lays out a gallery page where buttons trigger toasts, feedback, modals, a dropdown, a loader and
 * an offline dialog, so each can be looked at on demand. Most buttons only write to a shared store
 * such as `ToastStore` or `ModalStore`, and render nothing themselves. Two parts differ:
 * `Feedbacks` goes through a hook, and `Offline` keeps its own open state. The last sample needs
 * no press, as it renders the progress bar and the connection error directly.
 */
import { useState } from 'react';
import { logoImage } from '@/icons/logoImage';
import { OfflineIllustration } from '@/icons/OfflineIllustration';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { AppShellStore } from '@/stores/AppShellStore';
import { LoaderStore } from '@/stores/LoaderStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { Button } from '../buttons/Button';
import { MessageDialog } from '../messages/MessageDialog';
import { TopProgressBar } from '../messages/TopProgressBar';
import { useFeedback } from '../messages/useFeedback';
import { Text } from '../text/Text';
import { longMail, longText } from './hardSamples';
import { Sample } from './Sample';

/**
 * Returns a bare array of buttons without a wrapper, so they become direct children of the sample
 * and each needs its `key`. The optional call means that a press does nothing when the hook gives
 * no feedback object.
 */
function Feedbacks() {
  const feedback = useFeedback();
  return (['error', 'warning', 'success', 'info'] as const).map((severity) => (
    <Button
      key={severity}
      outline
      lower
      onPress={() => feedback?.showFeedback({ severity, message: `Feedback: ${severity}` })}
    >
      {severity}
    </Button>
  ));
}

function showLoader() {
  LoaderStore.show('Loader.saveCard');
  // The timer belongs to no component, so the loader is hidden after three seconds even if the
  // user has left the page meanwhile. `hide` is passed without its object and so must not depend
  // on how it is called.
  setTimeout(LoaderStore.hide, 3000);
}

function openDropdown() {
  // Created anew on each press, so every opening starts from `FRIEND`, the `output` of the second
  // option. `entry` below names the property of this object that the dropdown is bound to.
  const store = { relation: 'FRIEND' };
  AppShellStore.set('dropdown', {
    visible: true,
    data: [
      { input: 'Family', output: 'FAMILY', icon: 'md-star' },
      { input: 'Friends', output: 'FRIEND' },
      { input: 'Roommates', output: 'ROOMMATE', disabled: true },
      { input: 'A choice with a name so long that it takes a second line on a phone', output: 'LONG' },
    ],
    store: store,
    entry: 'relation',
    // Ignores which item was pressed and sets an empty object under the same key that opened the
    // dropdown.
    onPressItem: () => AppShellStore.set('dropdown', {}),
  });
}

function Offline() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button lower outline onPress={() => setOpen(true)}>
        offline
      </Button>
      <MessageDialog
        open={isOpen}
        icon={<OfflineIllustration />}
        description={<Text id="NoConnection.body" />}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * "dialog" and "notice" pass the same modal and handler and differ only in `closable: false`.
 * Their handler opens a further modal through `ModalStore.success`.
 */
export default function Messages() {
  return (
    <>
      <Sample name="toasts">
        <Button lower outline onPress={() => ToastStore.error('Button.press')}>
          error
        </Button>
        <Button lower outline onPress={() => ToastStore.success('Touchable.clipboard')}>
          success
        </Button>
        <Button lower outline onPress={() => ToastStore.warn('Info.PostButton.submitted')}>
          warn
        </Button>
        <Button lower outline onPress={() => ToastStore.info('PostButton.ownedFull')}>
          info
        </Button>
      </Sample>
      <Sample name="feedback">
        <Feedbacks />
      </Sample>
      <Sample name="modals">
        <Button
          lower
          outline
          onPress={() => ModalStore.setStandard('VersionModal', { image: logoImage, closable: true })}
        >
          standard
        </Button>
        <Button
          lower
          outline
          onPress={() =>
            ModalStore.setDialog('VersionModal', { onPress: () => ModalStore.success('dialog') })
          }
        >
          dialog
        </Button>
        <Button
          lower
          outline
          onPress={() =>
            ModalStore.setDialog('VersionModal', {
              closable: false,
              onPress: () => ModalStore.success('dialog'),
            })
          }
        >
          notice
        </Button>
        <Button lower outline onPress={() => ModalStore.pending('version')}>
          version
        </Button>
        <Button lower outline onPress={openDropdown}>
          dropdown
        </Button>
        <Button lower outline onPress={showLoader}>
          loader
        </Button>
        <Offline />
      </Sample>
      <Sample name="higher than the window">
        <Button
          lower
          outline
          onPress={() =>
            ModalStore.setStandard('VersionModal', {
              image: logoImage,
              closable: true,
              children: <Text value={longText} />,
            })
          }
        >
          long message
        </Button>
        <Button lower outline onPress={() => ToastStore.custom('red', 'ios-alert', longMail)}>
          long toast
        </Button>
      </Sample>
      <Sample name="waiting, failed">
        <div style={{ position: 'relative', width: '100%', height: 60 }}>
          <TopProgressBar />
        </div>
        <ConnectionError onPress={() => undefined} />
      </Sample>
    </>
  );
}
