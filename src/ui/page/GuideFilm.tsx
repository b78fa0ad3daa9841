import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import './GuideFilm.css';

interface GuideFilmProps {
  /** URL of the video page. */
  film: string;
  open: boolean;
  title: TextKey;
  onClose: () => void;
}

/** Video about how groups work, in a dialog. */
export const GuideFilm = ({ film, open, title, onClose }: GuideFilmProps) => (
  <ResponsiveDialog open={open} onClose={onClose} classes={{ paper: 'GuideFilm' }}>
    <iframe src={film} title={LanguageStore.get(title)} allowFullScreen />
  </ResponsiveDialog>
);
