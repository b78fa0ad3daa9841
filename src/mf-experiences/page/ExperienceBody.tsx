import type { ExperienceAdmin, ExperienceDetails } from '../ExperienceRecord';
import { AdminInfo } from './AdminInfo';
import { ExperienceInfo } from './ExperienceInfo';
import { ExperienceJoiners } from './ExperienceJoiners';
import { ExperienceProgram } from './ExperienceProgram';
import { MeetNewFriends } from './MeetNewFriends';
import { ShareWithFriends } from './ShareWithFriends';

interface ExperienceBodyProps {
  details: ExperienceDetails;
  admin: ExperienceAdmin;
  description: string;
}

export const ExperienceBody = ({ details, admin, description }: ExperienceBodyProps) => (
  <div className="ExperienceBody">
    <ExperienceInfo details={details} />
    <ExperienceJoiners joiners={details.joiners} />
    <MeetNewFriends />
    <ShareWithFriends />
    <ExperienceProgram details={details} description={description} />
    <AdminInfo admin={admin} />
  </div>
);
