import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { ChatIcon } from '@/icons/ChatIcon';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { CloseIcon } from '@/icons/CloseIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { SendIcon } from '@/icons/SendIcon';
import { classNames } from '@/kit/classNames';
import { RowButton } from './RowButton';

export interface UserRowButtonsProps {
  /** The person has been chosen or asked: the send button says so. */
  invited?: boolean;
  sendIcon?: 'add' | 'flight';
  onPressCheckmark?: () => unknown;
  onPressContact?: () => unknown;
  onPressSend?: () => unknown;
  onPressClose?: () => unknown;
}

interface Props extends UserRowButtonsProps {
  /** Whom the buttons are about, for who can't see the row. */
  name: string;
  successButton?: string;
}

/** A button for each thing that can be done with a person. */
export const UserRowButtons = observer(function UserRowButtons({
  name,
  invited = false,
  sendIcon = 'add',
  successButton,
  onPressCheckmark,
  onPressContact,
  onPressSend,
  onPressClose,
}: Props) {
  const success = {
    icon: <CheckmarkIcon fontSize="small" />,
    variant: 'outlined',
    className: classNames('UserRow--success', successButton),
  } as const;
  const send =
    sendIcon === 'add'
      ? { label: translate('UserRow.add', { name }), icon: <PersonAddIcon fontSize="small" /> }
      : { label: translate('UserRow.invite', { name }), icon: <SendIcon fontSize="small" /> };

  return (
    <>
      {onPressCheckmark && (
        <RowButton {...success} label={translate('UserRow.accept', { name })} onPress={onPressCheckmark} />
      )}
      {onPressContact && (
        <RowButton
          icon={<ChatIcon fontSize="small" />}
          label={translate('UserRow.contact', { name })}
          onPress={onPressContact}
        />
      )}
      {onPressSend && (
        <RowButton
          variant="filled"
          {...(invited ? { ...success, label: translate('UserRow.invited', { name }) } : send)}
          onPress={onPressSend}
        />
      )}
      {onPressClose && !onPressSend && !invited && (
        <RowButton
          icon={<CloseIcon fontSize="small" />}
          label={translate('UserRow.remove', { name })}
          onPress={onPressClose}
        />
      )}
    </>
  );
});
