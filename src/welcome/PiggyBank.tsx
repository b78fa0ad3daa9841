import { useId } from 'react';
import './PiggyBank.css';

const coins = [104, 118, 110];
const stars = ['26 62', '206 40', '198 112'];

export function PiggyBank() {
  // Clips the coins once they have passed the slot.
  const outside = useId();
  return (
    <svg className="PiggyBank" viewBox="0 0 220 170" aria-hidden="true">
      <clipPath id={outside}>
        <path d="M0-60h220V70H0z" />
      </clipPath>
      <ellipse cx="112" cy="160" rx="66" ry="6" fill="#d9d4fd" />
      <g className="PiggyBank--body">
        <path
          d="M54 102c-12 2-18-6-14-12s12-2 9 4-11 5-15 1"
          fill="none"
          stroke="#e35e90"
          strokeWidth="4"
          strokeLinecap="round"
        />
        <g fill="#c94a7c">
          <path d="M84 128h14v26a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4zM122 128h14v26a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4z" />
          <path d="M120 74c0-14 8-22 19-24 3 12 2 20-4 28z" />
        </g>
        <path
          d="M68 126h17v30a4 4 0 0 1-4 4h-9a4 4 0 0 1-4-4zM138 126h17v30a4 4 0 0 1-4 4h-9a4 4 0 0 1-4-4z"
          fill="#e35e90"
        />
        <ellipse cx="110" cy="106" rx="62" ry="43" fill="#fa7d95" />
        <path d="M136 74c2-15 13-22 26-22 0 13-3 24-12 32z" fill="#e35e90" />
        <path d="M158 94h14a9 9 0 0 1 9 9v13a9 9 0 0 1-9 9h-14z" fill="#e35e90" />
        <path d="M170 105v4M170 114v4" stroke="#b3183c" strokeWidth="4.5" strokeLinecap="round" />
        <circle cx="147" cy="96" r="4.5" fill="#323233" />
        <circle cx="148.5" cy="94.5" r="1.5" fill="#fff" />
        <path d="M148 120q5 5 11 2" fill="none" stroke="#b3183c" strokeWidth="3" strokeLinecap="round" />
        <circle cx="136" cy="112" r="7" fill="#fff" opacity=".25" />
        <path d="M92 68h38" stroke="#b3183c" strokeWidth="6" strokeLinecap="round" />
        <path
          d="M62 98a48 33 0 0 1 18-20"
          fill="none"
          stroke="#fff"
          strokeWidth="5"
          strokeLinecap="round"
          opacity=".5"
        />
      </g>
      <g clipPath={`url(#${outside})`}>
        {coins.map((x) => (
          <g key={x} className="PiggyBank--coin">
            <circle cx={x} cy="50" r="13" fill="#fea41d" />
            <circle cx={x} cy="50" r="8.5" fill="none" stroke="#fff3dc" strokeWidth="2.5" />
          </g>
        ))}
      </g>
      {stars.map((position) => (
        <path
          key={position}
          className="PiggyBank--star"
          d={`M${position}m0-9 2.7 6.3 6.3 2.7-6.3 2.7-2.7 6.3-2.7-6.3-6.3-2.7 6.3-2.7z`}
          fill="#835bf9"
        />
      ))}
    </svg>
  );
}
