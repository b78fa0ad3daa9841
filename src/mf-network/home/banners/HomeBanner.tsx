import type { ReactNode } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { classNames } from '@/kit/classNames';
import { useIsExpired } from '@/kit/countdown';
import './HomeBanner.css';

interface HomeBannerProps {
  className?: string;
  title: ReactNode;
  description?: ReactNode;
  /** Label of the button. If there is one, the whole card is clickable. */
  button?: ReactNode;
  onClick?: () => void;
  /** End of the offer as a timestamp, if known. */
  end?: number | undefined;
  /** Shown beside the texts on wide screens, below them on phones. */
  children?: ReactNode;
}

/** Common layout of the home page's banners. Disappears at the end of the offer. */
export function HomeBanner(props: HomeBannerProps) {
  const { className, title, description, button, onClick, end, children } = props;
  if (useIsExpired(end)) return null;
  return (
    <section className={classNames('HomeBanner', className)} data-end={end}>
      <div className="HomeBanner--texts">
        <h2>{title}</h2>
        {description && <p>{description}</p>}
      </div>
      {children}
      {button && onClick && (
        <FlatButton variant="contained" color="secondary" className="HomeBanner--button" onClick={onClick}>
          {button}
        </FlatButton>
      )}
    </section>
  );
}

/** Highlighted part of a banner's title. */
export const Pill = ({ children }: { children?: ReactNode }) => (
  <span className="HomeBanner--pill">{children}</span>
);
