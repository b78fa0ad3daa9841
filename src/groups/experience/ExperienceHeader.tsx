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
  /** What comes next for the user. Phones keep it in sight. */
  action?: ReactNode;
  children: ReactNode;
}

/** Links of campaigns tell their visits apart by a number in the address. Whoever comes without one gets the first. */
function useMarkedAddress() {
  const { text, setParameters } = useParameters();
  const isMarked = Boolean(Number(text('experience')));
  useEffect(() => {
    if (!isMarked) setParameters({ experience: '1' });
  }, [isMarked, setParameters]);
}

/** The frame of an experience: on phones a sheet over its picture, on wider screens the picture beside what is told. */
export const ExperienceHeader = observer(function ExperienceHeader({
  subtitle,
  action,
  children,
}: ExperienceHeaderProps) {
  useMarkedAddress();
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
