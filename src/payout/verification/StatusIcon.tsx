import { AlertIcon } from '@/icons/AlertIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { HourglassIcon } from '@/icons/HourglassIcon';
import type { RequirementStatus } from '../FinancialAccount';
import './StatusIcon.css';

const icons = {
  UNVERIFIED: <AlertIcon color="error" className="StatusIcon" />,
  PENDING: <HourglassIcon color="warning" className="StatusIcon StatusIcon--turning" />,
  VERIFIED: <CheckCircleIcon color="success" className="StatusIcon" />,
  NOT_NEEDED: null,
};

/** How something stands with the payment provider. The words beside it say it, too. */
export const StatusIcon = ({ status }: { status: RequirementStatus | undefined }) => status && icons[status];
