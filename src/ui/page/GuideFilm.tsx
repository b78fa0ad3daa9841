import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { laterSettings } from '@/services/laterSettings';
import './GuideFilm.css';

interface GuideFilmProps {
  open: boolean;
  title: TextKey;
  onClose: () => void;
}

/** Plays the operator's film on how groups work. */
export const GuideFilm = ({ open, title, onClose }: GuideFilmProps) => (
  <ResponsiveDialog open={open} onClose={onClose} classes={{ paper: 'GuideFilm' }}>
    <iframe src={laterSettings.GUIDE_VIDEO} title={LanguageStore.get(title)} allowFullScreen />
  </ResponsiveDialog>
);
