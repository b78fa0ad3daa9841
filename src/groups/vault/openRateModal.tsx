import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SecretIcon } from '@/icons/SecretIcon';
import type { ColorName } from '@/kit/theme';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { RoundIconButton } from '@/ui/buttons/RoundIconButton';
import { Text } from '@/ui/text/Text';
import { VaultletStore } from './VaultletStore';
import './RateChoice.css';

const verdicts = [
  { verdict: 'WRONG', text: 'Vaultlet.RateModal.rating.WRONG', color: 'red' },
  { verdict: 'VALID', text: 'Vaultlet.RateModal.rating.CORRECT', color: 'green' },
] as const;

const RateChoice = observer(function RateChoice() {
  const { user } = VaultletStore.rating;
  const colorOf = (verdict: string, color: ColorName) =>
    user === verdict || user === 'UNKNOWN' ? color : 'gray';
  return (
    <>
      <Text id="Vaultlet.RateModal.description" />
      <div className="RateChoice">
        {verdicts.map(({ verdict, text, color }) => (
          // biome-ignore lint/a11y/noLabelWithoutControl: a press on the words presses the button
          <label key={verdict}>
            <RoundIconButton
              aria-label={String(LanguageStore.get(text))}
              aria-pressed={user === verdict}
              icon={<SecretIcon />}
              outline={user !== verdict}
              color={colorOf(verdict, color)}
              size={56}
              onPress={() => VaultletStore.set('rating.user', verdict)}
            />
            <Text id={text} />
          </label>
        ))}
      </div>
    </>
  );
});

async function rate() {
  if (VaultletStore.rating.user === 'UNKNOWN') ToastStore.error('Button.press');
  else if (await VaultletStore.setRating()) ModalStore.success('standard');
}

/** Asks a member whether the credentials work. */
export const openRateModal = () =>
  ModalStore.setStandard('Vaultlet.RateModal', { children: <RateChoice />, closable: true, onPress: rate });
