import { observer } from 'mobx-react-lite';
import type { CSSProperties, MouseEvent } from 'react';
import type { Casing } from '@/i18n/casify';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { type ColorName, colorNamed } from '@/kit/theme';
import { regexTable } from '@/lib/regexTable';
import './Text.css';

/** Values that replace the markers of a text, such as `%%`, in order. False for none. */
export type TextValues = readonly (string | number)[] | false;

export interface TextProps {
  id?: TextKey;
  /** Fallback if the key has no text. */
  value?: string | number;
  inject?: TextValues;
  casing?: Casing;
  className?: string;
  style?: CSSProperties;
  color?: ColorName;
  numberOfLines?: number;
  /** Link target of the marked parts: a URL, or the name of a legal page. */
  link?: string;
  /** Hides the text in session recordings. */
  mask?: string;
  canBePressed?: boolean;
}

/** Returns URLs unchanged, and looks up the URL of a legal page by its name. */
const urlOf = (link: string): string | undefined =>
  regexTable.link.test(link) ? link : (LanguageStore.links as Record<string, string>)[link];

/** Keeps a click on a link from also clicking the surrounding row. */
const stopPropagation = (event: MouseEvent) => event.stopPropagation();

/** Translated text. Values that replace markers can be styled or linked. */
export const Text = observer(function Text({
  id,
  value,
  inject,
  casing,
  className,
  style,
  color,
  numberOfLines,
  link,
  mask,
  canBePressed = true,
}: TextProps) {
  const translation = id && LanguageStore.get(id) ? LanguageStore.get(id, inject, casing) : '';
  const content = translation || LanguageStore.casify(String(value ?? ''), casing);
  const segments = typeof content === 'string' ? [{ style: '', value: content }] : content;
  const url = canBePressed && link ? urlOf(link) : undefined;

  return (
    <span
      id={id}
      className={classNames('Text', className)}
      style={{ ...style, color: color && colorNamed(color), WebkitLineClamp: numberOfLines }}
      data-cut={numberOfLines ? true : undefined}
      {...(mask && { mask })}
    >
      {segments.map((segment, index) => {
        const Part = segment.style && url ? 'a' : 'span';
        const linkProps = Part === 'a' && {
          href: url,
          target: '_blank',
          rel: 'noopener',
          onClick: stopPropagation,
        };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no id, and their order is fixed
          <Part key={index} className={segment.style || undefined} {...linkProps}>
            {segment.value}
          </Part>
        );
      })}
    </span>
  );
});
