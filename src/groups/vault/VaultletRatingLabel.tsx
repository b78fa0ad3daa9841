import type { SecretStatus } from '@/services/groups/Group';
import { Text, type TextProps } from '@/ui/text/Text';

/** Rating of the credentials as text. Empty if there are no credentials. */
export const VaultletRatingLabel = ({
  rating,
  ...text
}: { rating: SecretStatus | undefined } & Omit<TextProps, 'id' | 'value'>) =>
  rating && rating !== 'MISSING' && <Text {...text} id={`Vaultlet.Joiners.rating.${rating}`} />;
