/*
 * Shows `TopTabPager` in three situations: a plain pair of tabs, more tabs than fit, and tabs with
 * counts. Each pager has its own `target`, and its `renderScene` prints the key it receives, which
 * tells which tab is open.
 */
import { TopTabPager } from '../tabs/TopTabPager';
import { longName } from './hardSamples';
import { Sample } from './Sample';
import './Tabs.css';

export default function Tabs() {
  // The first pager gets no `route`, unlike the others. In the second, `privacy` is the last of
  // six keys and `wallet` has the long name as its title, which widens the row further. In the
  // third, `joined` has no entry in `badge`.
  return (
    <>
      <Sample name="parts of a page">
        <div className="TabsSample">
          <TopTabPager
            target="/feed"
            routes={[
              { key: 'requests', title: '3 Requests' },
              { key: 'notifications', title: '12 Notifications' },
            ]}
            renderScene={(key) => <p>The part “{key}”</p>}
          />
        </div>
      </Sample>
      <Sample name="more than fit, the last one open">
        <div className="TabsSample">
          <TopTabPager
            target="/account"
            route="privacy"
            routes={['profile', 'trust', 'wallet', 'contacts', 'settings', 'privacy'].map((key) => ({
              key,
              title: key === 'wallet' ? longName : key,
            }))}
            renderScene={(key) => <p>The part “{key}”</p>}
          />
        </div>
      </Sample>
      <Sample name="with counts, the second selected by its route">
        <div className="TabsSample">
          <TopTabPager
            target="/sharings"
            route="joined"
            routes={[
              { key: 'pending', title: 'Pending' },
              { key: 'joined', title: 'Joined' },
              { key: 'created', title: 'Created' },
            ]}
            badge={{ pending: 2, created: 120 }}
            renderScene={(key) => <p>The part “{key}”</p>}
          />
        </div>
      </Sample>
    </>
  );
}
