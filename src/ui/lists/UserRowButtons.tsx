import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { ChatIcon } from '@/icons/ChatIcon';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { CloseIcon } from '@/icons/CloseIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { SendIcon } from '@/icons/SendIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';

export interface UserRowButtonsProps {
  invited?: boolean;
  /** Turns the send button into a toggle with this state. */
  chosen?: boolean | undefined;
  sendIcon?: 'add' | 'flight';
  /** An action for this person is in progress, possibly started elsewhere. */
  busy?: boolean;
  onPressCheckmark?: () => unknown;
  onPressContact?: () => unknown;
  onPressSend?: () => unknown;
  onPressClose?: () => unknown;
}

interface Props extends UserRowButtonsProps {
  name: string;
}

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
  const buttonProps = { color: 'primary', size: 'small', busy } as const;
  const successProps = {
    ...buttonProps,
    variant: 'outlined',
    className: 'UserRow--success',
    children: <CheckmarkIcon fontSize="small" />,
  } as const;
  const sendProps =
    sendIcon === 'add'
      ? { 'aria-label': translate('UserRow.add', { name }), children: <PersonAddIcon fontSize="small" /> }
      : { 'aria-label': translate('UserRow.invite', { name }), children: <SendIcon fontSize="small" /> };

  const choiceProps = {
    ...(chosen ? successProps : sendProps),
    'aria-label': translate('UserRow.choose', { name }),
    'aria-pressed': chosen,
  };
  const invitationProps = invited
    ? { ...successProps, 'aria-label': translate('UserRow.invited', { name }) }
    : sendProps;

  return (
    <>
      {onPressCheckmark && (
        <MvIconButton
          {...successProps}
          aria-label={translate('UserRow.accept', { name })}
          onClick={() => onPressCheckmark()}
        />
      )}
      {onPressContact && (
        <MvIconButton
          {...buttonProps}
          aria-label={translate('UserRow.contact', { name })}
          onClick={() => onPressContact()}
        >
          <ChatIcon fontSize="small" />
        </MvIconButton>
      )}
      {onPressSend && (
        <MvIconButton
          {...buttonProps}
          variant="filled"
          {...(chosen === undefined ? invitationProps : choiceProps)}
          onClick={() => onPressSend()}
        />
      )}
      {invited && !onPressSend && (
        <CheckmarkIcon color="success" aria-label={translate('UserRow.invited', { name })} />
      )}
      {onPressClose && !onPressSend && !invited && (
        <MvIconButton
          {...buttonProps}
          aria-label={translate('UserRow.remove', { name })}
          onClick={() => onPressClose()}
        >
          <CloseIcon fontSize="small" />
        </MvIconButton>
      )}
    </>
  );
});
