import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { ChatIcon } from '@/icons/ChatIcon';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { CloseIcon } from '@/icons/CloseIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { SendIcon } from '@/icons/SendIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';

export interface UserRowButtonsProps {
  /** The person has been asked: the send button says so. */
  invited?: boolean;
  /** The send button chooses the person, or takes that back. */
  chosen?: boolean | undefined;
  sendIcon?: 'add' | 'flight';
  /** Something is going on with the person, wherever it was pressed. */
  busy?: boolean;
  onPressCheckmark?: () => unknown;
  onPressContact?: () => unknown;
  onPressSend?: () => unknown;
  onPressClose?: () => unknown;
}

interface Props extends UserRowButtonsProps {
  /** Whom the buttons are about, for who can't see the row. */
  name: string;
}

/** A button for each thing that can be done with a person. */
export const UserRowButtons = observer(function UserRowButtons({
  name,
  invited = false,
  chosen,
  sendIcon = 'add',
  busy = false,
  onPressCheckmark,
  onPressContact,
  onPressSend,
  onPressClose,
}: Props) {
  const button = { color: 'primary', size: 'small', busy } as const;
  const success = {
    ...button,
    variant: 'outlined',
    className: 'UserRow--success',
    children: <CheckmarkIcon fontSize="small" />,
  } as const;
  const send =
    sendIcon === 'add'
      ? { 'aria-label': translate('UserRow.add', { name }), children: <PersonAddIcon fontSize="small" /> }
      : { 'aria-label': translate('UserRow.invite', { name }), children: <SendIcon fontSize="small" /> };

  const choice = {
    ...(chosen ? success : send),
    'aria-label': translate('UserRow.choose', { name }),
    'aria-pressed': chosen,
  };
  const invitation = invited ? { ...success, 'aria-label': translate('UserRow.invited', { name }) } : send;

  return (
    <>
      {onPressCheckmark && (
        <MvIconButton
          {...success}
          aria-label={translate('UserRow.accept', { name })}
          onClick={() => onPressCheckmark()}
        />
      )}
      {onPressContact && (
        <MvIconButton
          {...button}
          aria-label={translate('UserRow.contact', { name })}
          onClick={() => onPressContact()}
        >
          <ChatIcon fontSize="small" />
        </MvIconButton>
      )}
      {onPressSend && (
        <MvIconButton
          {...button}
          variant="filled"
          {...(chosen === undefined ? invitation : choice)}
          onClick={() => onPressSend()}
        />
      )}
      {invited && !onPressSend && (
        <CheckmarkIcon color="success" aria-label={translate('UserRow.invited', { name })} />
      )}
      {onPressClose && !onPressSend && !invited && (
        <MvIconButton
          {...button}
          aria-label={translate('UserRow.remove', { name })}
          onClick={() => onPressClose()}
        >
          <CloseIcon fontSize="small" />
        </MvIconButton>
      )}
    </>
  );
});
