import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { UserStore } from '@/stores/UserStore';
import { Screen } from '@/ui/page/Screen';

const ReferralGate = observer(function ReferralGate({ show }: { show: () => ReactNode }) {
  if (UserStore.isReferralEnabled === undefined) return <Screen isLoading />;
  return UserStore.isReferralEnabled ? show() : <RouterRedirect to="/home/full" />;
});

/** Wraps a page of the referral programme. Redirects to the home page if the programme is disabled. */
export const whileReferralIsOn = (show: () => ReactNode) => () => <ReferralGate show={show} />;
