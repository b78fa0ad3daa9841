import type { CSSProperties } from 'react';
import './Skeleton.css';

interface SkeletonProps {
  width?: CSSProperties['width'];
  height?: CSSProperties['height'];
  isRound?: boolean;
}

export function Skeleton({ width = '100%', height = '1em', isRound = false }: SkeletonProps) {
  return <span className="Skeleton" data-round={isRound || undefined} style={{ width, height }} />;
}
