import { PeopleIllustration } from '@/icons/PeopleIllustration';
import './NoGroups.css';

/** Empty state of a list of groups. */
export const NoGroups = ({ children }: { children: string }) => (
  <div className="NoGroups">
    <PeopleIllustration size={128} />
    <p>{children}</p>
  </div>
);
