import { observer } from 'mobx-react-lite';
import type { FormEvent, ReactNode } from 'react';
import { Translate, translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { fieldsOf } from '@/kit/credentials/credentialKinds';
import { useCredentialRules } from '@/kit/credentials/useCredentialRules';
import { TextField } from '@/kit/fields/TextField';
import { useValidation } from '@/kit/fields/useValidation';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { saveCredentials } from './saveCredentials';
import { VaultField } from './VaultField';

export const OwnerCredentials = observer(function OwnerCredentials({ children }: { children: ReactNode }) {
  const { kind, item, masked, isSaving } = CryptoStore;
  const names = fieldsOf(kind, Boolean(PostStore._service.linkToService));
  const { isValid, errorsOf, form } = useValidation(useCredentialRules(names), item, { prefix: '' });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isSaving || !isValid()) return;
    if (CryptoStore.isUnsaved) void saveCredentials();
    else ToastStore.info('CryptoStore.unchanged');
  };

  return (
    <form ref={form} className="VaultletManager--fields" noValidate autoComplete="off" onSubmit={submit}>
      {names.map((name) =>
        // The service's URL isn't secret.
        name === 'link' && kind !== 'ADDRESS' ? (
          <TextField
            key={name}
            label={<Translate name="Form.serviceLink.title" />}
            placeholder={translate('Form.serviceLink.placeholder')}
            value={item.link ?? ''}
            errors={errorsOf(name)}
            autoCapitalize="none"
            spellCheck={false}
            onChange={({ target }) => CryptoStore.type('link', target.value)}
          />
        ) : (
          <VaultField
            key={name}
            name={name}
            isMasked={masked}
            onShow={CryptoStore.toggleMask}
            errors={errorsOf(name)}
          />
        ),
      )}
      {children}
      <FlatButton type="submit" variant="contained" fullWidth busy={isSaving}>
        <Translate name="Vaultlet.Manager.button.save" />
      </FlatButton>
    </form>
  );
});
