import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SecretIcon } from '@/icons/SecretIcon';
import type { ColorName } from '@/kit/theme';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { RoundIconButton } from '@/ui/buttons/RoundIconButton';
import { Text } from '@/ui/text/Text';
import { addToastGroupIfLeft } from '../addToastGroupIfLeft';
import { PostStore } from '../PostStore';
import type { OpenGroup } from '../post/OpenGroup';
import './RateChoice.css';

const verdicts = [
  { verdict: 'WRONG', text: 'Vaultlet.RateModal.rating.WRONG', color: 'red' },
  { verdict: 'VALID', text: 'Vaultlet.RateModal.rating.CORRECT', color: 'green' },
] as const;

const RateChoice = observer(function RateChoice({ vaultlet }: Pick<OpenGroup, 'vaultlet'>) {
  const { user } = vaultlet.rating;
  const colorOf = (verdict: string, color: ColorName) =>
    user === verdict || user === 'UNKNOWN' ? color : 'gray';
  return (
    <>
      <Text id="Vaultlet.RateModal.description" />
      <div className="RateChoice">
        {verdicts.map(({ verdict, text, color }) => (
          // biome-ignore lint/a11y/noLabelWithoutControl: the label contains the button
          <label key={verdict}>
            <RoundIconButton
              aria-label={String(LanguageStore.get(text))}
              aria-pressed={user === verdict}
              icon={<SecretIcon />}
              outline={user !== verdict}
              color={colorOf(verdict, color)}
              size={56}
              onPress={() => vaultlet.set('rating.user', verdict)}
            />
            <Text id={text} />
          </label>
        ))}
      </div>
    </>
  );
});

async function sendRating(group: OpenGroup) {
  if (group.vaultlet.rating.user === 'UNKNOWN') return ToastStore.error('Button.press');
  const modal = ModalStore.opened('standard');
  return (await group.vaultlet.setRating()) ? modal.success() : addToastGroupIfLeft(group);
}

export function openRateModal() {
  const { group } = PostStore;
  const { vaultlet } = group;
  // Otherwise a choice that was never sent would look like the member's rating.
  vaultlet.set('rating.user', vaultlet.loggedRating);
  ModalStore.setStandard('Vaultlet.RateModal', {
    children: <RateChoice vaultlet={vaultlet} />,
    closable: true,
    onPress: () => sendRating(group),
  });
}
