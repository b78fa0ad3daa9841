import { observer } from 'mobx-react-lite';
import type { CSSProperties, MouseEvent } from 'react';
import type { Casing } from '@/i18n/casify';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { type ColorName, colorNamed } from '@/kit/theme';
import { regexTable } from '@/lib/regexTable';
import './Text.css';

/** Values for the markers of a text, in order; false where there are none. */
export type TextValues = readonly (string | number)[] | false;

export interface TextProps {
  /** Key of the text. */
  id?: TextKey;
  /** Shown when the key has no text. */
  value?: string | number;
  inject?: TextValues;
  casing?: Casing;
  className?: string;
  style?: CSSProperties;
  color?: ColorName;
  /** Cuts the text after so many lines. */
  numberOfLines?: number;
  /** What the marked parts open: a web address, or the name of a legal page. */
  link?: string;
  /** Hides the text from recorders of the screen. */
  mask?: string;
  canBePressed?: boolean;
}

/** Only web addresses are opened as they stand; any other text is the name of a legal page. */
const addressOf = (link: string): string | undefined =>
  regexTable.link.test(link) ? link : (LanguageStore.links as Record<string, string>)[link];

/** Opening a link is no press on the row around it. */
const keepPress = (event: MouseEvent) => event.stopPropagation();

/** A text of the app in the current language, with styled parts where its markers take values. */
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
  const found = id && LanguageStore.get(id) ? LanguageStore.get(id, inject, casing) : '';
  const content = found || LanguageStore.casify(String(value ?? ''), casing);
  const segments = typeof content === 'string' ? [{ style: '', value: content }] : content;
  const address = canBePressed && link ? addressOf(link) : undefined;

  return (
    <span
      id={id}
      className={classNames('Text', className)}
      style={{ ...style, color: color && colorNamed(color), WebkitLineClamp: numberOfLines }}
      data-cut={numberOfLines ? true : undefined}
      {...(mask && { mask })}
    >
      {segments.map((segment, index) => {
        const Part = segment.style && address ? 'a' : 'span';
        const opening = Part === 'a' && {
          href: address,
          target: '_blank',
          rel: 'noopener',
          onClick: keepPress,
        };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place in the text only
          <Part key={index} className={segment.style || undefined} {...opening}>
            {segment.value}
          </Part>
        );
      })}
    </span>
  );
});
