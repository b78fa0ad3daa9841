import { useEffect } from 'react';
import { useSearchParams } from 'react-router';
import { homeEntryRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';

const campaignOf = (query: URLSearchParams) => ({
  source: query.get('utm_source'),
  url: query.get('utm_url'),
  medium: query.get('utm_medium'),
  term: query.get('utm_term'),
  content: query.get('utm_content'),
  campaign: query.get('utm_campaign'),
});

/**
 * Target of promotion links: records the campaign and redirects. For guests, the campaign is stored until
 * they sign in.
 */
export function PromoTracking({ logged = false }: { logged?: boolean }) {
  const [query] = useSearchParams();
  useEffect(() => {
    const campaign = campaignOf(query);
    // The redirect doesn't wait for the request.
    if (logged) void TrackingStore.trackUserPromo(campaign).then(UserStore.getFreeMonths);
    else void TrackingStore.save('promo', campaign);
    NavigationStore.topTab(logged ? homeEntryRoute() : '/login');
  }, [query, logged]);
  return <TopProgressBar />;
}
