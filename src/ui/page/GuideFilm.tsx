import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import './GuideFilm.css';

interface GuideFilmProps {
  /** The page that plays it. */
  film: string;
  open: boolean;
  title: TextKey;
  onClose: () => void;
}

/** Plays the operator's film on how groups work. */
export const GuideFilm = ({ film, open, title, onClose }: GuideFilmProps) => (
  <ResponsiveDialog open={open} onClose={onClose} classes={{ paper: 'GuideFilm' }}>
    <iframe src={film} title={LanguageStore.get(title)} allowFullScreen />
  </ResponsiveDialog>
);
