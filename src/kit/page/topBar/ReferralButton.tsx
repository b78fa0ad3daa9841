import { GiftIcon } from '@/icons/GiftIcon';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import { useHasReferral } from '@/kit/referral/referralHooks';

interface ReferralButtonProps extends Omit<MvIconButtonProps, 'onClick' | 'children'> {
  navigateToUrl: (address: string) => void;
}

/** Leads to what inviting friends earns, where the operator lets people do so. */
export function ReferralButton({ navigateToUrl, ...button }: ReferralButtonProps) {
  if (!useHasReferral()) return null;
  return (
    <MvIconButton {...button} color="primary" onClick={() => navigateToUrl('/referral')}>
      <GiftIcon fontSize={button.size === 'small' ? 'small' : undefined} />
    </MvIconButton>
  );
}
