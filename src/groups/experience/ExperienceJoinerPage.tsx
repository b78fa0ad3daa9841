import { ChatAction } from './ChatAction';
import { ExperienceAbout } from './ExperienceAbout';
import { ExperienceHeader } from './ExperienceHeader';

export const ExperienceJoinerPage = () => (
  <ExperienceHeader
    action={
      <>
        <p>
          <b>Partecipi a questa esperienza</b>
          <br />
          Orari e link arrivano nella chat del gruppo.
        </p>
        <ChatAction />
      </>
    }
  >
    <ExperienceAbout />
  </ExperienceHeader>
);
