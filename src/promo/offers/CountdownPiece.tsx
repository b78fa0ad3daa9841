import { Text } from '@/ui/text/Text';
import './CountdownPiece.css';

interface CountdownPieceProps {
  /** Of two digits. */
  value: string;
  unit: 'hours' | 'minutes' | 'seconds';
}

export const CountdownPiece = ({ value, unit }: CountdownPieceProps) => (
  <span className="CountdownPiece">
    <b>{value}</b>
    <Text id={`CountdownPiece.unit.${unit}`} />
  </span>
);
