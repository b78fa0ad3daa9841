import { PeopleIllustration } from '@/icons/PeopleIllustration';
import './NoGroups.css';

/** In place of a list of groups that has none. */
export const NoGroups = ({ children }: { children: string }) => (
  <div className="NoGroups">
    <PeopleIllustration size={128} />
    <p>{children}</p>
  </div>
);
