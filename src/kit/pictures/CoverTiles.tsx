import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { pictureUrl } from './pictureUrl';
import './CoverTiles.css';

interface CoverTilesProps {
  covers: readonly string[];
  chosen?: string | undefined;
  /** Accessible name of a cover by its number, which starts at 1. */
  nameOf: (number: number) => string;
  onChoose: (cover: string) => void;
}

export const CoverTiles = ({ covers, chosen, nameOf, onChoose }: CoverTilesProps) => (
  <div className="CoverTiles">
    {covers.map((cover, index) => (
      <button
        key={cover}
        type="button"
        aria-label={nameOf(index + 1)}
        aria-pressed={cover === chosen}
        onClick={() => onChoose(cover)}
      >
        <img src={pictureUrl(cover)} alt="" decoding="async" />
        {cover === chosen && <CheckmarkIcon />}
      </button>
    ))}
  </div>
);
