import { observer } from 'mobx-react-lite';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { VaultField } from './VaultField';

/** Before members see the credentials, they hear that the others count on their word. */
function openLetUsKnowModal() {
  ModalStore.setStandard('Vaultlet.LetUsKnowModal', {
    closable: true,
    onPress: () => {
      CryptoStore.toggleMask();
      ModalStore.success('standard');
    },
  });
}

/** The credentials as members use them. Of a log-in they see the name and copy the password. */
export const MemberCredentials = observer(function MemberCredentials() {
  const { masked, usernameMasked, toggleUsernameMask } = CryptoStore;
  const { secretType } = PostStore.post;
  return (
    <div className="VaultletManager--fields">
      {secretType === 'USERNAME_AND_PASSWORD' && (
        <>
          <VaultField name="username" isMasked={usernameMasked} onShow={toggleUsernameMask} />
          <VaultField name="password" isMasked />
        </>
      )}
      {secretType === 'ADDRESS' &&
        (['street', 'cap', 'city', 'link'] as const).map((name) => (
          <VaultField key={name} name={name} isMasked={masked} onShow={openLetUsKnowModal} />
        ))}
    </div>
  );
});
