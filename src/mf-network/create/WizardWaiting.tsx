import { Spinner } from '@/kit/buttons/Spinner';
import './WizardWaiting.css';

export const WizardWaiting = () => (
  <div className="WizardWaiting" aria-busy="true">
    <Spinner size={100} />
  </div>
);
