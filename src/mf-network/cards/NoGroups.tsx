import { NotFoundIllustration } from '@/icons/NotFoundIllustration';
import './NoGroups.css';

/** In place of a list of groups that has none. */
export const NoGroups = ({ children }: { children: string }) => (
  <div className="NoGroups">
    <NotFoundIllustration />
    <p>{children}</p>
  </div>
);
