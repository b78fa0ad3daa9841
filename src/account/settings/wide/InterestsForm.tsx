import { settings } from '@/services/settings';
import { Form, type FormEntry } from '@/ui/fields/Form';
import { SettingStore } from '../SettingStore';
import './InterestsForm.css';

const titles = {
  courses: 'AccountSettings.coursesTitle',
  coworking: 'AccountSettings.coworkingTitle',
  design: 'AccountSettings.designTitle',
  filmSeries: 'AccountSettings.filmSeriesTitle',
  gaming: 'AccountSettings.gamingTitle',
  healtFitness: 'AccountSettings.healthFitnessTitle',
  management: 'AccountSettings.managementTitle',
  marketing: 'AccountSettings.marketingTitle',
  music: 'AccountSettings.musicTitle',
  photography: 'AccountSettings.photographyTitle',
  sport: 'AccountSettings.sportTitle',
  tech: 'AccountSettings.technologyTitle',
} as const;

export const InterestsForm = () => (
  <Form
    store={SettingStore}
    className="InterestsForm"
    entries={Object.entries(titles).map(
      ([topic, title]): FormEntry => ({
        form: 'checkbox',
        entry: `interests.${topic}`,
        unset: 0,
        title,
        image: `${settings.IMAGE_CDN}interests/${topic}.png`,
      }),
    )}
  />
);
