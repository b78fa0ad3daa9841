import { useLocationState } from '@/kit/hooks/useLocationState';
import { useParameters } from '@/kit/hooks/useParameters';
import { useUpdateHistoryEntry } from '@/kit/hooks/useUpdateHistoryEntry';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';

const KEY = 'SharingPreviewPanel';

/** Values of the `step` query parameter. Without it, the panel shows the price. */
const STEPS = ['admin', 'how', 'info'] as const;
type Step = (typeof STEPS)[number];

/**
 * Opens the preview of a group, or closes it with null. The state is stored in the history entry, so it
 * survives back navigation.
 */
export function useOpenSharingPreview(): (post: SharingPostHit | null) => void {
  const updateHistoryEntry = useUpdateHistoryEntry();
  return (post) =>
    updateHistoryEntry(({ state, parameters }) => {
      state[KEY] = post;
      parameters.delete('step');
      if (post) parameters.set('preview', String(post.sharingPostId));
      else parameters.delete('preview');
    });
}

export function useSharingPreview() {
  const { value: post } = useLocationState<SharingPostHit | null>(KEY, null);
  const { text, setParameters } = useParameters();
  return {
    post,
    step: STEPS.find((step) => step === text('step')),
    goTo: (step?: Step) => setParameters({ step }),
    /** The URL names a group, but the history entry doesn't contain it, e.g. after opening a copied link. */
    isStray: !post && Boolean(text('preview') || text('step')),
  };
}
