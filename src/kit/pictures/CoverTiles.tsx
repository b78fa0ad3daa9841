import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { pictureAddress } from './pictureAddress';
import './CoverTiles.css';

interface CoverTilesProps {
  /** Their addresses. */
  covers: readonly string[];
  chosen?: string | undefined;
  /** What a picture is called, by its number from 1 on. */
  nameOf: (number: number) => string;
  onChoose: (cover: string) => void;
}

/** Ready-made covers to choose from. */
export const CoverTiles = ({ covers, chosen, nameOf, onChoose }: CoverTilesProps) => (
  <div className="CoverTiles">
    {covers.map((cover, place) => (
      <button
        key={cover}
        type="button"
        aria-label={nameOf(place + 1)}
        aria-pressed={cover === chosen}
        onClick={() => onChoose(cover)}
      >
        <img src={pictureAddress(cover)} alt="" decoding="async" />
        {cover === chosen && <CheckmarkIcon />}
      </button>
    ))}
  </div>
);
