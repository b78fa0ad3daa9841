import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { RoundIconButton } from '@/ui/buttons/RoundIconButton';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import './AvatarHeader.css';

/** Position of the badge, above the camera button. */
const badge = { position: 'absolute', top: -2, right: -4 } as const;

export const AvatarHeader = observer(function AvatarHeader() {
  const { id, image } = UserStore.user;
  return (
    <div className="AvatarHeader">
      <ProfileAvatar id={id ?? undefined} image={image} size={100} customBadgeStyle={badge} />
      {ModalStore.has('avatar') && (
        <RoundIconButton
          icon="md-camera"
          color="red"
          size={44}
          iconSize={22}
          className="AvatarHeader--button"
          aria-label={LanguageStore.get('AccountSettings.picture')}
          onPress={() => ModalStore.pending('avatar')}
        />
      )}
    </div>
  );
});
