import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate, translate } from '@/i18n/Translate';
import { logoImage } from '@/icons/logoImage';
import { LazyAvatar } from '@/kit/avatar/LazyAvatar';
import { classNames } from '@/kit/classNames';
import { address } from '@/services/address';
import { NavigationStore } from '@/shell/NavigationStore';
import { UserStore } from '@/shell/UserStore';
import { pictureAddress } from '@/ui/pictureAddress';
import { Text, type TextValues } from '@/ui/Text';
import { ListItemCard } from './ListItemCard';
import { shownName } from './shownName';
import { UserName, type UserNameProps } from './UserName';
import { UserRowButtons, type UserRowButtonsProps } from './UserRowButtons';
import './UserRow.css';

export interface UserRowProps extends Omit<UserNameProps, 'style'>, UserRowButtonsProps {
  id?: number | string;
  image?: string | null;
  trust?: number | null;
  /** The second line, in place of how far the person is trusted. */
  description?: { id: TextKey; inject?: TextValues };
  /** Marks the person as one who has the app. */
  showMvIcon?: boolean;
  /** Class names of the card, and of its end. */
  style?: string;
  rowStyle?: string;
  classes?: { root?: string; successButton?: string };
  /** Before the buttons. */
  children?: ReactNode;
  /** Runs after a press on the picture. */
  callback?: () => unknown;
}

/** A person in a list. The picture leads to the profile; one's own leads nowhere. */
export const UserRow = observer(function UserRow({
  id,
  image,
  name,
  surname,
  secret,
  trust,
  description,
  showMvIcon = false,
  style,
  rowStyle,
  classes = {},
  children,
  callback,
  ...buttons
}: UserRowProps) {
  const fullName = shownName({ name, surname, secret });
  const hasProfile = typeof id === 'number' && id !== UserStore.user.id;

  const openProfile = () => {
    if (hasProfile) NavigationStore.stack(address`/profile/${id}`, undefined, true);
    callback?.();
  };

  const picture = (
    <>
      <LazyAvatar src={pictureAddress(image)} alt={`${id}-avatar`} classes={{ avatar: 'UserRow--photo' }} />
      {showMvIcon && <img className="UserRow--mark" src={logoImage} alt="" />}
    </>
  );
  const trustLine = typeof trust === 'number' && (
    <span className="UserRow--trust">
      <Translate name="Profile.headerTrustV2" values={{ trust }} />
    </span>
  );

  return (
    <ListItemCard
      classes={{ root: classNames('UserRow', style, classes.root) }}
      title={<UserName name={name} surname={surname} secret={secret} />}
      description={description ? <Text {...description} /> : trustLine}
      startAdornment={
        hasProfile || callback ? (
          <button
            type="button"
            className="UserRow--picture"
            aria-label={translate('UserRow.profile', { name: fullName })}
            onClick={openProfile}
          >
            {picture}
          </button>
        ) : (
          <span className="UserRow--picture" aria-hidden="true">
            {picture}
          </span>
        )
      }
      endAdornment={
        <span className={classNames('UserRow--end', rowStyle)}>
          {children}
          <UserRowButtons {...buttons} name={fullName} successButton={classes.successButton} />
        </span>
      }
    />
  );
});
