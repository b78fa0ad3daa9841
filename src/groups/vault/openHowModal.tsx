import type { TextKey } from '@/i18n/Texts';
import { colorNamed } from '@/kit/theme';
import { ModalStore } from '@/stores/ModalStore';
import { Text } from '@/ui/text/Text';
import { VaultletStore } from './VaultletStore';
import './HowModal.css';

const states = [
  ['not_rated', 'gray'],
  ['correct', 'green'],
  ['wrong', 'red'],
] as const;

export function openHowModal() {
  const { service } = VaultletStore;
  const textKeyOf = (state: (typeof states)[number][0], part: 'title' | 'description'): TextKey =>
    `Vaultlet.HowModal.instructions.${service}.${state}.${part}`;
  ModalStore.setStandard('Vaultlet.HowModal', {
    closable: true,
    children: (
      <>
        <Text id="Vaultlet.HowModal.description" />
        <ul className="HowModal">
          {states.map(([state, color]) => (
            <li key={state} style={{ borderColor: colorNamed(color) }}>
              <b>
                <Text id={textKeyOf(state, 'title')} />
              </b>
              <Text id={textKeyOf(state, 'description')} />
            </li>
          ))}
        </ul>
      </>
    ),
  });
}
