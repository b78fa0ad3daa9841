import { GiftIcon } from '@/icons/GiftIcon';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import { useHasReferral } from '@/kit/referral/referralHooks';

interface ReferralButtonProps extends Omit<MvIconButtonProps, 'onClick' | 'children'> {
  navigateToUrl: (url: string) => void;
}

/** Link to the referral programme. Hidden while the programme is off. */
export function ReferralButton({ navigateToUrl, ...button }: ReferralButtonProps) {
  if (!useHasReferral()) return null;
  return (
    <MvIconButton {...button} color="primary" onClick={() => navigateToUrl('/referral')}>
      <GiftIcon fontSize={button.size === 'small' ? 'small' : undefined} />
    </MvIconButton>
  );
}
