import { observer } from 'mobx-react-lite';
import type { ComponentPropsWithoutRef, ReactNode } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { InfoIcon } from '@/icons/InfoIcon';
import { classNames } from '@/kit/classNames';
import { PlainTooltip } from '@/kit/overlays/PlainTooltip';
import type { ColorName } from '@/kit/theme';
import { Image } from '../pictures/Image';
import { Text, type TextValues } from '../text/Text';
import './Tooltip.css';

export interface TooltipTexts {
  title?: TextKey;
  description?: TextKey;
  inject?: { title?: TextValues; description?: TextValues };
}

interface TooltipContentProps extends TooltipTexts {
  image?: string;
  /** Replaces picture and texts. */
  renderContent?: () => ReactNode;
  color?: ColorName;
  /** Use the dark theme for a word or two, and the light one for longer texts. */
  config?: { theme?: 'light' | 'dark' };
}

interface TooltipProps
  extends TooltipContentProps,
    Omit<ComponentPropsWithoutRef<'span'>, keyof TooltipContentProps> {
  /** Shows only the children, without a tooltip. */
  hide?: boolean;
  /** Adds an info button. A string is used as its class. */
  icon?: boolean | string;
}

function TooltipContent({
  title,
  description,
  inject = {},
  image,
  renderContent,
  color,
  config,
}: TooltipContentProps) {
  const content = renderContent ? (
    renderContent()
  ) : (
    <>
      {image && <Image source={image} className="TooltipContent--picture" contain />}
      {title && <Text id={title} inject={inject.title} className="TooltipContent--title" color={color} />}
      {description && <Text id={description} inject={inject.description} color={color} />}
    </>
  );
  if (!content) return null;
  return (
    <span className="TooltipContent" data-theme={config?.theme ?? 'light'}>
      {content}
    </span>
  );
}

function plainText(key: TextKey | undefined, values: TextValues = false): string {
  const text = key ? LanguageStore.get(key, values) : '';
  return typeof text === 'string' ? text : text.map(({ value }) => value).join('');
}

/** Tooltip for its children. Set `icon` to make it accessible by touch and to screen readers. */
export const Tooltip = observer(function Tooltip({
  hide = false,
  icon,
  className,
  children,
  title,
  description,
  inject,
  image,
  renderContent,
  color,
  config,
  ...container
}: TooltipProps) {
  if (hide) {
    return (
      <span {...container} className={className}>
        {children}
      </span>
    );
  }
  const content = { title, description, inject, image, renderContent, color, config };
  const labelParts = [plainText(title, inject?.title), plainText(description, inject?.description)];
  return (
    <PlainTooltip
      className={classNames('TooltipTrigger', className)}
      content={<TooltipContent {...content} />}
    >
      {children}
      {icon && (
        <button
          type="button"
          className={classNames('TooltipTrigger--info', icon !== true && icon)}
          aria-label={labelParts.filter(Boolean).join('. ')}
        >
          <InfoIcon />
        </button>
      )}
    </PlainTooltip>
  );
});
