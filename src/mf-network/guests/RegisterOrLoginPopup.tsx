import { FlatButton } from '@/kit/buttons/FlatButton';
import { HostLink } from '@/kit/buttons/HostLink';
import { useLastValue } from '@/kit/hooks/useLastValue';
import { useParameters } from '@/kit/hooks/useParameters';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { authPathFor } from './authPathFor';
import { useGuestTexts } from './useGuestTexts';
import './RegisterOrLoginPopup.css';

/**
 * Asks guests to sign up or log in for a page that requires an account. The page is a query parameter:
 * `?action=/social`.
 */
export default function RegisterOrLoginPopup() {
  const { t } = useGuestTexts();
  const navigateToUrl = useNavigateToUrl();
  const { text, setParameters } = useParameters();
  const requestedAction = text('action');
  const action = useLastValue(requestedAction);
  const title = t('RegisterOrLoginPopup.title', { context: action });
  const description = t('RegisterOrLoginPopup.description', { context: action });
  const invitation = t('RegisterOrLoginPopup.description2');

  return (
    <ResponsiveDialog open={requestedAction !== ''} onClose={() => setParameters({ action: undefined })}>
      <h2>{title || invitation}</h2>
      {description && <p>{description}</p>}
      {title && <p>{invitation}</p>}
      <FlatButton
        variant="contained"
        fullWidth
        className="RegisterOrLoginPopup--register"
        onClick={() => navigateToUrl(authPathFor('/sign-up', action))}
      >
        {t('RegisterOrLoginPopup.register')}
      </FlatButton>
      <p className="RegisterOrLoginPopup--login">
        {t('RegisterOrLoginPopup.login')}{' '}
        <HostLink to={authPathFor('/login', action)} navigateToUrl={navigateToUrl}>
          {t('RegisterOrLoginPopup.join')}
        </HostLink>
      </p>
    </ResponsiveDialog>
  );
}
