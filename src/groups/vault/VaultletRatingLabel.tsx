import type { SecretStatus } from '@/services/groups/Group';
import { Text, type TextProps } from '@/ui/text/Text';

/** A verdict on credentials in words; nothing where there are none to judge. */
export const VaultletRatingLabel = ({
  rating,
  ...text
}: { rating: SecretStatus | undefined } & Omit<TextProps, 'id' | 'value'>) =>
  rating && rating !== 'MISSING' && <Text {...text} id={`Vaultlet.Joiners.rating.${rating}`} />;
