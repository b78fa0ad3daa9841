import { observer } from 'mobx-react-lite';
import { ModalStore } from '@/stores/ModalStore';
import { CryptoStore } from './CryptoStore';
import { VaultField } from './VaultField';

/** Asks members to rate the credentials after using them, then shows the credentials. */
function openLetUsKnowModal() {
  ModalStore.setStandard('Vaultlet.LetUsKnowModal', {
    closable: true,
    onPress: () => {
      CryptoStore.toggleMask();
      ModalStore.success('standard');
    },
  });
}

/** The credentials as shown to members, who can copy the password but not see it. */
export const MemberCredentials = observer(function MemberCredentials() {
  const { kind, masked, usernameMasked, toggleUsernameMask } = CryptoStore;
  return (
    <div className="VaultletManager--fields">
      {kind === 'USERNAME_AND_PASSWORD' && (
        <>
          <VaultField name="username" isMasked={usernameMasked} onShow={toggleUsernameMask} />
          <VaultField name="password" isMasked />
        </>
      )}
      {kind === 'ADDRESS' &&
        (['street', 'cap', 'city', 'link'] as const).map((name) => (
          <VaultField key={name} name={name} isMasked={masked} onShow={openLetUsKnowModal} />
        ))}
    </div>
  );
});
