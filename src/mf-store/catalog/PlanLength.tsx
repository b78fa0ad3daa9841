import { Trans } from '@/lib/translation/Trans';
import { useTexts } from '../useTexts';
import { planPeriodDuration, planPeriodLabel } from './planPeriod';
import './PlanLength.css';

/** "For 1 month", or "Forever" for plans without an end. */
export function PlanLength({ period }: { period: string }) {
  const { t } = useTexts();
  const label = planPeriodLabel(period, t);
  if (!planPeriodDuration(period)) return <span className="PlanLength--endless">{label}</span>;
  return <Trans i18nKey="for" values={{ value: label }} components={{ child: <b /> }} />;
}
