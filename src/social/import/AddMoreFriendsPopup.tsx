import { Translate } from '@/i18n/Translate';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { WarningIcon } from '@/icons/WarningIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import './AddMoreFriendsPopup.css';

interface AddMoreFriendsPopupProps {
  open: boolean;
  onClose: () => void;
  /** Continues without adding friends. */
  onSkip: () => void;
}

const FASTER = <b>87%</b>;

/** Explains the benefits of adding friends to new users who are about to skip the step. */
export const AddMoreFriendsPopup = ({ open, onClose, onSkip }: AddMoreFriendsPopupProps) => (
  <ResponsiveDialog open={open} onClose={onClose} classes={{ container: 'AddMoreFriendsPopup' }}>
    <p className="AddMoreFriendsPopup--warning">
      <WarningIcon />
      <Translate name="ContactsPage.AddMoreFriendsPopup.friendsNotAdded" />
    </p>
    <h2>
      <Translate name="ContactsPage.AddMoreFriendsPopup.isItImportant" />
    </h2>
    <ul>
      <li>
        <CheckCircleIcon color="success" />
        <span>
          <Translate name="ContactsPage.speedUp" values={{ value: FASTER }} />
        </span>
      </li>
      <li>
        <CheckCircleIcon color="success" />
        <Translate name="ContactsPage.sharingProcess" />
      </li>
      <li>
        <CheckCircleIcon color="success" />
        <Translate name="ContactsPage.friendsSharing" />
      </li>
    </ul>
    <div className="AddMoreFriendsPopup--buttons">
      <FlatButton variant="outlined" fullWidth onClick={onSkip}>
        <Translate name="ContactsPage.notNow" />
      </FlatButton>
      <FlatButton variant="contained" fullWidth onClick={onClose}>
        <Translate name="ContactsPage.findFriends" />
      </FlatButton>
    </div>
  </ResponsiveDialog>
);
