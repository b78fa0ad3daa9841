import type { ReactNode, Ref } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { classNames } from '@/kit/classNames';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { Text, type TextValues } from '../text/Text';
import { UserPicture, type UserPictureProps } from './UserPicture';
import { UserRowButtons, type UserRowButtonsProps } from './UserRowButtons';
import './UserRow.css';

interface Person {
  name?: string | null;
  surname?: string | null;
  /** Shortens the surname to its initial, for privacy. */
  secret?: boolean;
}

export interface UserRowProps extends Person, UserPictureProps, UserRowButtonsProps {
  trust?: number | null;
  /** Second line, instead of the reliability: a translated or literal text. */
  description?: { id: TextKey; inject?: TextValues } | string;
  className?: string;
  buttonsRef?: Ref<HTMLElement>;
  children?: ReactNode;
}

function displayName({ name, surname, secret = false }: Person): string {
  const [initial] = surname ?? '';
  return [name, secret ? initial && `${initial}.` : surname].filter(Boolean).join(' ');
}

export function UserRow({
  id,
  image,
  online,
  showMvIcon,
  callback,
  name,
  surname,
  secret,
  trust,
  description,
  className,
  buttonsRef,
  children,
  ...buttons
}: UserRowProps) {
  const fullName = displayName({ name, surname, secret });
  const trustLine = typeof trust === 'number' && (
    <span className="UserRow--trust">
      <Translate name="Profile.headerTrustV2" values={{ trust }} />
    </span>
  );

  return (
    <ListItemCard
      classes={{ root: classNames('UserRow', className) }}
      title={fullName}
      description={typeof description === 'object' ? <Text {...description} /> : (description ?? trustLine)}
      startAdornment={
        <UserPicture
          id={id}
          image={image}
          online={online}
          showMvIcon={showMvIcon}
          callback={callback}
          name={fullName}
        />
      }
      endAdornment={
        <span ref={buttonsRef} className="UserRow--end">
          {children}
          <UserRowButtons {...buttons} name={fullName} />
        </span>
      }
    />
  );
}
