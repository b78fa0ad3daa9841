import type { CSSProperties, ReactNode } from 'react';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { classNames } from '../classNames';
import './SelectableList.css';

export interface SelectableOption {
  /** What `onChange` reports and `value` holds. */
  name: string;
  title?: ReactNode;
  description?: ReactNode;
  /** At the right end of the card. */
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

export interface SelectableListProps {
  options?: readonly SelectableOption[];
  /** One name, or a list of names where several can be chosen. */
  value: string | readonly string[];
  /** The list leaves it to its owner what the new value is. */
  onChange?: (name: string) => void;
  variant?: 'standard' | 'withDivider' | 'withTick';
  /** What a card that hasn't been in view takes up, in pixels. */
  initialItemHeight?: number;
  classes?: Partial<Record<Slot, string>>;
  /** After the cards. */
  children?: ReactNode;
}

/** A column of cards of which one or several are chosen. */
export function SelectableList({
  options = [],
  value,
  onChange,
  variant = 'standard',
  initialItemHeight = 100,
  classes = {},
  children,
}: SelectableListProps) {
  return (
    <div
      className={classNames('SelectableList', classes.root)}
      data-variant={variant}
      style={{ '--first-height': `${initialItemHeight}px` } as CSSProperties}
    >
      {options.map(({ name, title, description, external, disabled = false }) => {
        const isSelected = typeof value === 'string' ? value === name : value.includes(name);
        return (
          <div
            key={name}
            className={classNames(
              'SelectableList--place',
              classes.itemWrapper,
              variant === 'withDivider' && classes.divider,
            )}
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
              onClick={() => onChange?.(name)}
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
      })}
      {children}
    </div>
  );
}
