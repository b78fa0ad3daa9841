import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { DesktopDeviceIcon } from '@/icons/DesktopDeviceIcon';
import { useParameters } from '@/kit/hooks/useParameters';
import { ActionBar } from '@/ui/page/ActionBar';
import { Image } from '@/ui/pictures/Image';
import { PostStore } from '../PostStore';
import { MoreButton } from '../page/HeaderPost';
import './ExperienceHeader.css';

interface ExperienceHeaderProps {
  subtitle?: ReactNode;
  /** The user's next step. Always visible on phones. */
  action?: ReactNode;
  children: ReactNode;
}

/** Adds the query parameter by which campaign visits are counted, if it is missing. */
function useCampaignParameter() {
  const { text, setParameters } = useParameters();
  const hasParameter = Boolean(Number(text('experience')));
  useEffect(() => {
    if (!hasParameter) setParameters({ experience: '1' });
  }, [hasParameter, setParameters]);
}

/**
 * Layout of the experience pages: on phones a sheet over the picture, on wider screens the picture beside the
 * text.
 */
export const ExperienceHeader = observer(function ExperienceHeader({
  subtitle,
  action,
  children,
}: ExperienceHeaderProps) {
  useCampaignParameter();
  const { title, image } = PostStore.post;
  return (
    <article className="ExperienceHeader" lang="it">
      <div className="ExperienceHeader--sheet">
        <header>
          <p className="ExperienceHeader--caption">
            <DesktopDeviceIcon fontSize="small" />
            ESPERIENZA ONLINE
          </p>
          <h1>{title}</h1>
          {subtitle && <p className="ExperienceHeader--subtitle">{subtitle}</p>}
        </header>
        {children}
      </div>
      <div className="ExperienceHeader--card">
        <div className="ExperienceHeader--cover">
          <Image uri={image} />
          <MoreButton className="ExperienceHeader--more" />
        </div>
        {action && <ActionBar className="ExperienceHeader--action">{action}</ActionBar>}
      </div>
    </article>
  );
});
