import type { DocumentType } from './documentTypes';

/** Portrait, 36 by 46. */
const photo = (
  <>
    <rect width="36" height="46" rx="3" fill="#fff" />
    <circle cx="18" cy="17" r="8" fill="#a99df0" />
    <path d="M4 46c0-11 5.500-17 14-17s14 6 14 17Z" fill="#a99df0" />
  </>
);

const lines = (path: string, color = '#8d84c4') => (
  <path d={path} stroke={color} strokeWidth="4" strokeLinecap="round" />
);

const paperCard = (
  <>
    <rect width="160" height="100" rx="4" fill="#f4e8cd" />
    <path d="M80 0v100" stroke="#dcc99d" strokeWidth="2" strokeDasharray="5 4" />
    {lines('M12 20h54M12 36h40M12 52h48M12 68h34M12 84h44', '#b59f6c')}
    <g transform="translate(102 14)">{photo}</g>
    <circle cx="104" cy="62" r="13" fill="none" stroke="#7b52f3" strokeOpacity=".5" strokeWidth="3" />
    {lines('M94 84h52', '#b59f6c')}
  </>
);

const electronicCard = (
  <>
    <rect width="160" height="100" rx="9" fill="#dce8fb" />
    <path d="M0 9a9 9 0 0 1 9-9h142a9 9 0 0 1 9 9v7H0Z" fill="#6f9be0" />
    <g transform="translate(12 30)">{photo}</g>
    {lines('M60 36h56M60 50h40M60 64h50M12 88h96', '#7f97c4')}
    <rect x="124" y="44" width="24" height="20" rx="4" fill="#f0c35b" />
    <path d="M124 54h8m8 0h8M136 44v20" stroke="#b98a23" strokeWidth="1.500" />
  </>
);

const drivingLicence = (
  <>
    <rect width="160" height="100" rx="9" fill="#fbdfe7" />
    <rect x="10" y="10" width="24" height="17" rx="2" fill="#4a6fd0" />
    <circle cx="22" cy="18.500" r="5" fill="none" stroke="#f7d154" strokeWidth="2" strokeDasharray="2 2" />
    {lines('M44 18h66', '#cf6d8a')}
    <g transform="translate(10 38)">{photo}</g>
    {lines('M58 42h62M58 55h46M58 68h54', '#d995a9')}
    <path d="M118 84h4l4-8h14l5 8h5v7h-32Zm5 7a4 4 0 1 0 8 0m7 0a4 4 0 1 0 8 0" fill="#cf6d8a" />
  </>
);

const passport = (
  <>
    <rect width="160" height="100" rx="5" fill="#e6e1fa" />
    <circle cx="112" cy="38" r="25" fill="#d6cef5" />
    <g transform="translate(12 14)">{photo}</g>
    {lines('M60 20h44M60 34h70M60 48h54')}
    <path d="M12 76h136M12 88h136" stroke="#6a5fae" strokeWidth="5" strokeDasharray="5 3" />
  </>
);

const drawings: Partial<Record<DocumentType, typeof passport>> = {
  IDENTITY_CARD: paperCard,
  DRIVING_LICENSE: drivingLicence,
  PASSPORT: passport,
};

export const DocumentDrawing = ({ type }: { type: string }) => (
  <svg className="DocumentDrawing" viewBox="0 0 160 100" fill="none" aria-hidden="true">
    {drawings[type as DocumentType] ?? electronicCard}
  </svg>
);
