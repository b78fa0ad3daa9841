import { useId } from 'react';
import './PiggyBank.css';

const coins = [96, 112, 104];
const stars = ['30 46', '196 40', '186 104'];

/** Coins fall into a piggy bank, over and over. */
export function PiggyBank() {
  // Whatever has passed the slot is inside.
  const outside = useId();
  return (
    <svg className="PiggyBank" width="220" height="150" viewBox="0 0 220 150" aria-hidden="true">
      <clipPath id={outside}>
        <path d="M0 0h220v52H0z" />
      </clipPath>
      <ellipse cx="108" cy="143" rx="62" ry="5" fill="#eae8fe" />
      <g fill="#e35e90">
        <path d="M70 112h16v24a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4zM126 112h16v24a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4z" />
        <path d="M128 56c2-14 12-20 24-20 0 12-2 22-10 30z" />
      </g>
      <path
        d="M50 84c-12 2-18-6-14-12s12-2 9 4-11 5-15 1"
        fill="none"
        stroke="#e35e90"
        strokeWidth="4"
        strokeLinecap="round"
      />
      <ellipse cx="104" cy="88" rx="58" ry="40" fill="#fa7d95" />
      <path d="M148 76h14a8 8 0 0 1 8 8v14a8 8 0 0 1-8 8h-14z" fill="#e35e90" />
      <path d="M160 86v4M160 96v4" stroke="#b3183c" strokeWidth="4" strokeLinecap="round" />
      <circle cx="138" cy="78" r="4" fill="#323233" />
      <path d="M88 52h32" stroke="#b3183c" strokeWidth="5" strokeLinecap="round" />
      <path
        d="M62 78a44 30 0 0 1 18-18"
        fill="none"
        stroke="#fff"
        strokeWidth="5"
        strokeLinecap="round"
        opacity=".5"
      />
      <g clipPath={`url(#${outside})`}>
        {coins.map((x) => (
          <g key={x} className="PiggyBank--coin">
            <circle cx={x} cy="38" r="12" fill="#fea41d" />
            <circle cx={x} cy="38" r="8" fill="none" stroke="#fff3dc" strokeWidth="2" />
          </g>
        ))}
      </g>
      {stars.map((place) => (
        <path
          key={place}
          className="PiggyBank--star"
          d={`M${place}m0-8 2.4 5.6 5.6 2.4-5.6 2.4-2.4 5.6-2.4-5.6-5.6-2.4 5.6-2.4z`}
          fill="#835bf9"
        />
      ))}
    </svg>
  );
}
