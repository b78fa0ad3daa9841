import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';

const topics = ['payments', 'transfer', 'manage'] as const;

/** Explains how the wallet works and why payments are held back for some time. */
export default function HowWalletModal() {
  return (
    <Modal target="howWallet" title="HowWalletModal.title" image={<BookIllustration />} closable>
      {topics.map((topic) => (
        <p key={topic}>
          <b>
            <Text id={`HowWalletModal.${topic}Title`} />
          </b>
          <br />
          <Text id={`HowWalletModal.${topic}Description`} />
        </p>
      ))}
      <ModalButton title="HowWalletModal.button" onPress={() => ModalStore.success('howWallet')} />
    </Modal>
  );
}
