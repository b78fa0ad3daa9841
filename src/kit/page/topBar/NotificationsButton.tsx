import { NotificationsIcon } from '@/icons/NotificationsIcon';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import { useNotificationSummary } from '@/kit/data/useNotificationSummary';
import { Badge } from '@/kit/text/Badge';
import { isRouteOpen } from '../openRoutes';

interface NotificationsButtonProps
  extends Pick<MvIconButtonProps, 'variant' | 'size' | 'color' | 'aria-label'> {
  navigateToUrl: (url: string) => void;
  classes?: { root?: string; badge?: string };
}

const REQUESTS_PATH = '/feed/requests';

function Bell({ navigateToUrl, classes = {}, ...button }: NotificationsButtonProps) {
  const unread = useNotificationSummary()?.notRead;
  return (
    <Badge
      badgeContent={unread || undefined}
      color="secondary"
      className={classes.root}
      classes={{ badge: classes.badge }}
    >
      <MvIconButton
        color="primary"
        {...button}
        data-unread={Boolean(unread) || undefined}
        onClick={() => navigateToUrl(REQUESTS_PATH)}
      >
        <NotificationsIcon fontSize={button.size === 'small' ? 'small' : 'default'} />
      </MvIconButton>
    </Badge>
  );
}

export const NotificationsButton = (props: NotificationsButtonProps) =>
  isRouteOpen(REQUESTS_PATH) ? <Bell {...props} /> : null;
