import type { ReactNode } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { classNames } from '@/kit/classNames';
import { useIsOver } from '@/kit/countdown';
import './HomeBanner.css';

interface HomeBannerProps {
  className?: string;
  title: ReactNode;
  description?: ReactNode;
  /** Says where a press anywhere leads. */
  button?: ReactNode;
  onClick?: () => void;
  /** When the offer is over, if anybody knows. */
  end?: number | undefined;
  /** Stands beside the texts on wide screens, below them on phones. */
  children?: ReactNode;
}

/** The card that the banners of the home share. What is over goes. */
export function HomeBanner(props: HomeBannerProps) {
  const { className, title, description, button, onClick, end, children } = props;
  if (useIsOver(end)) return null;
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

/** What a banner is about. */
export const Pill = ({ children }: { children?: ReactNode }) => (
  <span className="HomeBanner--pill">{children}</span>
);
