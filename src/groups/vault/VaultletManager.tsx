import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { InfoIcon } from '@/icons/InfoIcon';
import { QuestionIcon } from '@/icons/QuestionIcon';
import { Spinner } from '@/kit/buttons/Spinner';
import { TextField } from '@/kit/fields/TextField';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { notRecorded } from '@/kit/notRecorded';
import { secretColor } from '@/kit/secretColor';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { MemberCredentials } from './MemberCredentials';
import { OwnerCredentials } from './OwnerCredentials';
import { openHowModal } from './openHowModal';
import { VaultletKeyIcon } from './VaultletKeyIcon';
import { VaultletRatingLabel } from './VaultletRatingLabel';
import { VaultletStore } from './VaultletStore';
import './VaultletManager.css';

const Status = observer(function Status() {
  const { global } = VaultletStore.rating;
  return (
    <header className="VaultletManager--status">
      <Text id="Vaultlet.Manager.status.title" />
      <VaultletKeyIcon rating={global} />
      <VaultletRatingLabel rating={global} color={secretColor(global)} />
      <IconButton name="Vaultlet.HowModal.title" onClick={openHowModal}>
        <QuestionIcon />
      </IconButton>
    </header>
  );
});

export const VaultletManager = observer(function VaultletManager() {
  const { status, getVault } = CryptoStore;
  const { getRating, isRatingBad } = VaultletStore;
  const { isUserOwned, post, link, _service, visits } = PostStore;

  // Loads the credentials, also when the user returns to the page, e.g. after trying them elsewhere.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `visits` triggers the reload
  useEffect(() => {
    void CryptoStore.renewVault();
  }, [visits]);

  const load = () => Promise.all([getVault(), getRating()]);
  if (status === 'ERROR') return <ConnectionError onPress={load} />;
  if (status === 'PENDING')
    return (
      <div className="VaultletManager--wait">
        <Spinner size={40} />
      </div>
    );

  const website = _service.linkToService && link && (
    <TextField label={<Text id="Form.serviceLink.title" />} value={link} readOnly />
  );
  return (
    <section className="VaultletManager" {...notRecorded}>
      <Status />
      {isUserOwned && isRatingBad && (
        <p className="VaultletManager--banner">
          <InfoIcon />
          <Text id="Vaultlet.Manager.banner.badRating" />
        </p>
      )}
      <h2>{post.title}</h2>
      {isUserOwned ? (
        <OwnerCredentials>{website}</OwnerCredentials>
      ) : (
        <>
          <MemberCredentials />
          {CryptoStore.kind === 'USERNAME_AND_PASSWORD' && (
            <Text id="Vaultlet.joinerInfoMessage" className="VaultletManager--note" />
          )}
          {website}
        </>
      )}
    </section>
  );
});
