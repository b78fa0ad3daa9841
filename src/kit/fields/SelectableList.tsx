import { type CSSProperties, memo, type ReactNode, useCallback, useLayoutEffect, useRef } from 'react';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { classNames } from '../classNames';
import './SelectableList.css';

interface SelectableOption {
  name: string;
  title?: ReactNode;
  description?: ReactNode;
  external?: ReactNode;
  disabled?: boolean;
}

type Slot =
  | 'root'
  | 'itemWrapper'
  | 'item'
  | 'selected'
  | 'main'
  | 'title'
  | 'description'
  | 'external'
  | 'iconWrapper'
  | 'divider'
  | 'icon'
  | 'disabled';

type Classes = Partial<Record<Slot, string>>;

interface SelectableListProps {
  options?: readonly SelectableOption[];
  /** One name, or an array for multiple selection. */
  value: string | readonly string[];
  /** The list is controlled: it doesn't change `value` itself. */
  onChange?: (name: string) => void;
  variant?: 'standard' | 'withDivider' | 'withTick';
  /** Estimated height of a card before its first render, in px. */
  initialItemHeight?: number;
  classes?: Classes;
  children?: ReactNode;
}

interface CardProps {
  option: SelectableOption;
  isSelected: boolean;
  isLast: boolean;
  variant: SelectableListProps['variant'];
  classes: Classes;
  onChoose: (name: string) => void;
}

/** Memoised: a selection in a long list only re-renders the cards that change. */
const Card = memo(function Card({ option, isSelected, isLast, variant, classes, onChoose }: CardProps) {
  const { name, title, description, external, disabled = false } = option;
  return (
    <div
      className={classNames(
        'SelectableList--place',
        classes.itemWrapper,
        variant === 'withDivider' && !isLast && classes.divider,
      )}
      data-last={isLast || undefined}
    >
      <button
        type="button"
        className={classNames(
          'SelectableList--item',
          classes.item,
          isSelected && classes.selected,
          disabled && classes.disabled,
        )}
        aria-pressed={isSelected}
        disabled={disabled}
        onClick={() => onChoose(name)}
      >
        <span className={classNames('SelectableList--main', classes.main)}>
          <span className={classNames('SelectableList--title', classes.title)}>{title}</span>
          {description && (
            <span className={classNames('SelectableList--description', classes.description)}>
              {description}
            </span>
          )}
        </span>
        {external && (
          <span className={classNames('SelectableList--external', classes.external)}>{external}</span>
        )}
        {variant === 'withTick' && isSelected && (
          <span className={classNames('SelectableList--corner', classes.iconWrapper)}>
            <CheckmarkIcon className={classNames('SelectableList--tick', classes.icon)} />
          </span>
        )}
      </button>
    </div>
  );
});

const NO_CLASSES: Classes = {};

/** Number of cards per `content-visibility` block. One block per card would be slow. */
const CHUNK_SIZE = 20;

export function SelectableList({
  options = [],
  value,
  onChange,
  variant = 'standard',
  initialItemHeight = 100,
  classes = NO_CLASSES,
  children,
}: SelectableListProps) {
  const latestOnChange = useRef(onChange);
  useLayoutEffect(() => {
    latestOnChange.current = onChange;
  });
  const choose = useCallback((name: string) => latestOnChange.current?.(name), []);
  const chunkStarts = Array.from(
    { length: Math.ceil(options.length / CHUNK_SIZE) },
    (_, chunk) => chunk * CHUNK_SIZE,
  );

  return (
    <div
      className={classNames('SelectableList', classes.root)}
      data-variant={variant}
      style={
        { '--first-height': `${initialItemHeight * Math.min(options.length, CHUNK_SIZE)}px` } as CSSProperties
      }
    >
      {chunkStarts.map((start) => (
        <div key={start} className="SelectableList--part">
          {options.slice(start, start + CHUNK_SIZE).map((option) => (
            <Card
              key={option.name}
              option={option}
              isSelected={typeof value === 'string' ? value === option.name : value.includes(option.name)}
              isLast={option === options.at(-1)}
              variant={variant}
              classes={classes}
              onChoose={choose}
            />
          ))}
        </div>
      ))}
      {children}
    </div>
  );
}
