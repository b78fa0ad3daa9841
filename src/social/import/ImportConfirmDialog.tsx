import { Translate } from '@/i18n/Translate';
import { AddFriendIcon } from '@/icons/AddFriendIcon';
import { InviteMailIcon } from '@/icons/InviteMailIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import './ImportConfirmDialog.css';

export type BulkAction = 'addAll' | 'inviteAll';

interface ImportConfirmDialogProps {
  what: BulkAction;
  /** Display name of the provider. */
  provider: string;
  open: boolean;
  onClose: () => void;
  onConfirm: () => unknown;
}

/** Asks for confirmation before all contacts of a provider are added or invited. */
export const ImportConfirmDialog = ({
  what,
  provider,
  open,
  onClose,
  onConfirm,
}: ImportConfirmDialogProps) => (
  <ResponsiveDialog open={open} onClose={onClose} classes={{ container: 'ImportConfirmDialog' }}>
    {what === 'addAll' ? <AddFriendIcon /> : <InviteMailIcon />}
    <h2>
      <Translate name={`OnBoardingProviderContacts.${what}.title`} />
    </h2>
    <p>
      <Translate name={`OnBoardingProviderContacts.${what}.dialogDescription`} values={{ provider }} />
    </p>
    {what === 'inviteAll' && (
      <p>
        <Translate name="OnBoardingProviderContacts.inviteAll.notReversible" />
      </p>
    )}
    <div className="ImportConfirmDialog--buttons">
      <FlatButton variant="outlined" fullWidth onClick={onClose}>
        <Translate name="OnBoardingProviderContacts.notNow" />
      </FlatButton>
      <FlatButton variant="contained" fullWidth onClick={onConfirm}>
        <Translate name="OnBoardingProviderContacts.confirm" />
      </FlatButton>
    </div>
  </ResponsiveDialog>
);
