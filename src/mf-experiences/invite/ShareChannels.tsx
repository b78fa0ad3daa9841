import { type Channel, shareChannels } from './channels';
import './ShareChannels.css';

/** Opens a network with the link filled in. */
export const ShareChannels = ({ text, link }: { text: string; link: string }) => (
  <ul className="ShareChannels">
    {Object.entries<Channel>(shareChannels).map(([name, { pageOf, color, sign }]) => (
      <li key={name}>
        <a href={pageOf({ text, link })} target="_blank" rel="noopener noreferrer">
          <svg viewBox="0 0 48 48" aria-hidden style={{ background: color }}>
            {sign}
          </svg>
          {name}
        </a>
      </li>
    ))}
  </ul>
);
