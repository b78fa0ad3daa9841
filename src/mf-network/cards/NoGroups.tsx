import { PeopleIllustration } from '@/icons/PeopleIllustration';
import './NoGroups.css';

export const NoGroups = ({ children }: { children: string }) => (
  <div className="NoGroups">
    <PeopleIllustration size={128} />
    <p>{children}</p>
  </div>
);
