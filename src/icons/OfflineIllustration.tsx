/*
 * Draws a sad face with crossed eyes, a wall socket and a pulled plug as children of ServerRoom,
 * which surrounds them.
 */
import { ServerRoom } from './ServerRoom';

/**
 * The plug turns by 24 degrees around (82, 147), its own centre: 75 + 7 and 141 + 6. Moving the
 * rectangle means moving that point too.
 */
export const OfflineIllustration = () => (
  <ServerRoom>
    <g stroke="#f472a0" strokeWidth="2.5">
      <path d="M133 56l7 7M140 56l-7 7M150 56l7 7M157 56l-7 7" />
      <path d="M140 71q5-4 10 0" />
    </g>
    <rect x="16" y="92" width="20" height="26" rx="4" fill="#fff" stroke="#b9bcc8" strokeWidth="2.5" />
    <path d="M23 101v6M29 101v6" stroke="#8b90a3" strokeWidth="2.5" />
    <path d="M116 166c-14 8-24-6-34-16" stroke="#f472a0" strokeWidth="3.5" />
    <path d="M90 132l-6 12" stroke="#f472a0" strokeWidth="3.5" />
    <rect x="75" y="141" width="14" height="12" rx="3" fill="#f472a0" transform="rotate(24 82 147)" />
    <path d="M78 155l-2 5M84 158l-2 5" stroke="#8b90a3" strokeWidth="2.5" />
  </ServerRoom>
);
