import { EducationCategoryIcon } from '@/icons/category/EducationCategoryIcon';
import { GamingCategoryIcon } from '@/icons/category/GamingCategoryIcon';
import { MusicCategoryIcon } from '@/icons/category/MusicCategoryIcon';
import { PrivacyCategoryIcon } from '@/icons/category/PrivacyCategoryIcon';
import { ProductivityCategoryIcon } from '@/icons/category/ProductivityCategoryIcon';
import { ReadingCategoryIcon } from '@/icons/category/ReadingCategoryIcon';
import { SportCategoryIcon } from '@/icons/category/SportCategoryIcon';
import { StreamingCategoryIcon } from '@/icons/category/StreamingCategoryIcon';
import { SmileIcon } from '@/icons/SmileIcon';
import { IconRow } from './IconRow';

export const MeetNewFriends = () => (
  <section>
    <IconRow icon={<SmileIcon />}>
      <b>Conosci nuovi amici per condividere!</b>
    </IconRow>
    <p>
      A fine attività aggiungi ai tuoi contatti le persone con cui ti sei trovato/a meglio per condividere
      molto altro con loro:
    </p>
    <div className="MeetNewFriends">
      <StreamingCategoryIcon />
      <MusicCategoryIcon />
      <GamingCategoryIcon />
      <ReadingCategoryIcon />
      <EducationCategoryIcon />
      <SportCategoryIcon />
      <PrivacyCategoryIcon />
      <ProductivityCategoryIcon />
    </div>
  </section>
);
