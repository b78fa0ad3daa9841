import { useLocationState } from '@/kit/hooks/useLocationState';
import { useParameters } from '@/kit/hooks/useParameters';
import { useUpdateHistoryEntry } from '@/kit/hooks/useUpdateHistoryEntry';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';

const KEY = 'SharingPreviewPanel';

/** The views of the panel; without a step it shows what the group costs. */
const STEPS = ['admin', 'how', 'info'] as const;
type Step = (typeof STEPS)[number];

/** Shows a group to a guest, or nothing. Whoever comes back to the page finds it as it was. */
export function useOpenSharingPreview(): (post: SharingPostHit | null) => void {
  const write = useUpdateHistoryEntry();
  return (post) =>
    write(({ state, parameters }) => {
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
    /** The address names a group that nobody has opened here, such as in a copied link. */
    isStray: !post && Boolean(text('preview') || text('step')),
  };
}
