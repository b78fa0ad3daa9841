import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { InfoIcon } from '@/icons/InfoIcon';
import { classNames } from '@/kit/classNames';
import { Tooltip as Bubble } from '@/kit/overlays/Tooltip';
import { View, type ViewProps } from '../page/View';
import { Image } from '../pictures/Image';
import { Text, type TextValues } from '../text/Text';
import './Tooltip.css';

/** What the bubble says. */
export interface TooltipTexts {
  title?: TextKey;
  description?: TextKey;
  inject?: { title?: TextValues; description?: TextValues };
}

interface TooltipContentProps extends TooltipTexts {
  image?: string;
  /** In place of picture and texts. */
  renderContent?: () => ReactNode;
  contentStyle?: string;
  /** Colour name of the texts. */
  color?: string;
  /** A word or two stand well on the dark ground, an explanation on the light one. */
  config?: { theme?: 'light' | 'dark' };
}

export interface TooltipProps extends TooltipContentProps, Omit<ViewProps, keyof TooltipContentProps> {
  /** Shows the children alone. */
  hide?: boolean;
  /** Adds the sign that there is more to know; a text is a class of it. */
  icon?: boolean | string;
}

function TooltipContent({
  title,
  description,
  inject = {},
  image,
  renderContent,
  contentStyle,
  color,
  config,
}: TooltipContentProps) {
  const content = renderContent ? (
    renderContent()
  ) : (
    <>
      {image && <Image source={image} style="TooltipContent--picture" contain />}
      {title && <Text id={title} inject={inject.title} style={classNames('TooltipContent--title', color)} />}
      {description && <Text id={description} inject={inject.description} style={color} />}
    </>
  );
  if (!content) return null;
  return (
    <span
      className={classNames('old-app TooltipContent', contentStyle)}
      data-theme={config?.theme ?? 'light'}
    >
      {content}
    </span>
  );
}

function plainText(key: TextKey | undefined, values: TextValues = false): string {
  const text = key ? LanguageStore.get(key, values) : '';
  return typeof text === 'string' ? text : text.map(({ value }) => value).join('');
}

/** Says more about its children while they are pointed at; with an icon, also to who can't point. */
export const Tooltip = observer(function Tooltip({
  hide = false,
  icon,
  style,
  children,
  title,
  description,
  inject,
  image,
  renderContent,
  contentStyle,
  color,
  config,
  ...container
}: TooltipProps) {
  if (hide) {
    return (
      <View {...container} style={style}>
        {children}
      </View>
    );
  }
  const content = { title, description, inject, image, renderContent, contentStyle, color, config };
  const name = [plainText(title, inject?.title), plainText(description, inject?.description)];
  return (
    <Bubble className={classNames('TooltipTrigger', style)} content={<TooltipContent {...content} />}>
      {children}
      {icon && (
        <button
          type="button"
          className={classNames('TooltipTrigger--info', icon !== true && icon)}
          aria-label={name.filter(Boolean).join('. ')}
        >
          <InfoIcon />
        </button>
      )}
    </Bubble>
  );
});
