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

/** Decorative: the text beside the icon always names the status. */
export const StatusIcon = ({ status }: { status: RequirementStatus | undefined }) => status && icons[status];
