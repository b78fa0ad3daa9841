import type { ReactNode } from 'react';

/** Scene of the error illustrations: a dog beside a server with a laptop on top. */
export const ServerRoom = ({ children }: { children: ReactNode }) => (
  <svg
    width="200"
    height="200"
    viewBox="0 0 200 200"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden="true"
  >
    <g stroke="#b9bcc8" strokeWidth="2">
      <path d="M52 0v18M148 0v18" />
      <path d="M38 30a14 12 0 0 1 28 0zM134 30a14 12 0 0 1 28 0z" fill="#e8e9ef" />
    </g>
    <path d="M12 178h176" stroke="#d5d7e0" strokeWidth="3" />
    <rect x="116" y="84" width="58" height="94" rx="5" fill="#4b4f60" />
    <g fill="#6c7186">
      <rect x="123" y="93" width="44" height="16" rx="3" />
      <rect x="123" y="115" width="44" height="16" rx="3" />
      <rect x="123" y="137" width="44" height="16" rx="3" />
    </g>
    <path d="M129 101h14M129 123h14M129 145h14" stroke="#b9bcc8" strokeWidth="3" />
    <g fill="#f472a0">
      <circle cx="160" cy="101" r="2.5" />
      <circle cx="160" cy="123" r="2.5" />
      <circle cx="160" cy="145" r="2.5" />
    </g>
    <path d="M124 48h42v30h-42z" fill="#fff" stroke="#8b90a3" strokeWidth="3" />
    <path d="M116 82h58" stroke="#8b90a3" strokeWidth="5" />
    <g fill="#a9adbd">
      <path d="M34 178v-26c0-16 12-24 26-24h4c8 0 14 6 14 14v36h-9v-22H46v22z" />
      <path d="M35 150c-10-2-14-10-12-20" fill="none" stroke="#a9adbd" strokeWidth="6" />
      <path d="M56 126c0-14 8-22 19-22 9 0 14 5 15 12l9 5c3 2 3 9-1 11l-9 3c-4 6-11 7-18 5z" />
    </g>
    <path d="M60 108c-8 0-12 8-10 20 6 2 12-2 13-9z" fill="#8b90a3" />
    <circle cx="80" cy="116" r="2.5" fill="#3a3d4b" />
    <circle cx="98" cy="123" r="3" fill="#3a3d4b" />
    <path d="M56 140c6 4 14 4 20 0" stroke="#f472a0" strokeWidth="4" />
    {children}
  </svg>
);
