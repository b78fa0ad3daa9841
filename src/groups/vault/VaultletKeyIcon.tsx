import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SecretIcon } from '@/icons/SecretIcon';
import { secretColor } from '@/kit/secretColor';
import { colorNamed } from '@/kit/theme';
import type { SecretStatus } from '@/services/groups/Group';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { VaultletStore } from './VaultletStore';

export const VaultletKeyIcon = observer(function VaultletKeyIcon({
  rating = 'UNKNOWN',
}: {
  rating?: SecretStatus | undefined;
}) {
  const text = `Vaultlet.Key.tooltip.${VaultletStore.service}.${rating}` as const;
  return (
    <Tooltip description={text} config={{ theme: 'dark' }}>
      <SecretIcon
        aria-label={String(LanguageStore.get(text))}
        style={{ color: colorNamed(secretColor(rating)) }}
      />
    </Tooltip>
  );
});
