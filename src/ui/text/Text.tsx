import { observer } from 'mobx-react-lite';
import type { CSSProperties, MouseEvent } from 'react';
import type { Casing } from '@/i18n/casify';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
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
  /** Class names of the app's style sheet. */
  style?: string;
  outerStyle?: string;
  /** Cuts the text to one line. */
  numberOfLines?: number;
  animated?: CSSProperties;
  /** What the marked parts open: a web address, or the name of a legal page. */
  link?: string;
  mask?: string;
  canBePressed?: boolean;
}

const weightClasses = new Set(['tft', 'tfr', 'tfsb', 'tfb']);

/** A marked part brings its own weight. */
const segmentClasses = (classes: string[], segmentStyle: string): string[] =>
  segmentStyle ? [...classes.filter((name) => !weightClasses.has(name)), segmentStyle] : classes;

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
  style = '',
  outerStyle,
  numberOfLines,
  animated,
  link,
  mask,
  canBePressed = true,
}: TextProps) {
  const classes = (style && numberOfLines ? `${style} toe` : style).split(' ');
  const layout = classes.filter((name) => regexTable.textFind.test(name));
  const inner = classes.filter((name) => !regexTable.textFind.test(name));

  const found = id && LanguageStore.get(id) ? LanguageStore.get(id, inject, casing) : '';
  const content = found || LanguageStore.casify(String(value ?? ''), casing);
  const segments = typeof content === 'string' ? [{ style: '', value: content }] : content;
  const address = canBePressed && link ? addressOf(link) : undefined;

  return (
    <span id={id} className={classNames('Text', ...layout, outerStyle)} style={animated}>
      {segments.map((segment, index) => {
        const className = classNames(...segmentClasses(inner, segment.style)) || undefined;
        const Part = segment.style && address ? 'a' : 'span';
        const opening = Part === 'a' && {
          href: address,
          target: '_blank',
          rel: 'noopener',
          onClick: keepPress,
        };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place in the text only
          <Part key={index} className={className} {...opening} {...(mask && { mask })}>
            {segment.value}
          </Part>
        );
      })}
    </span>
  );
});
