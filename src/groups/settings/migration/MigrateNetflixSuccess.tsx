import { Translate } from '@/i18n/Translate';
import { GiftIllustration } from '@/icons/GiftIllustration';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { NavigationStore } from '@/stores/NavigationStore';
import { MigrationStore } from './MigrationStore';
import './MigrateNetflixSuccess.css';

function goToGroup() {
  MigrationStore.close();
  NavigationStore.stack('/sharings/created');
}

export const MigrateNetflixSuccess = () => (
  <div className="MigrateNetflixSuccess">
    <GiftIllustration />
    <h2>
      <Translate name="MigrateNetflix.Success.title" />
    </h2>
    <p>
      <Translate name="MigrateNetflix.Success.description" />
    </p>
    <FlatButton variant="contained" fullWidth onClick={goToGroup}>
      <Translate name="MigrateNetflix.Success.button" />
    </FlatButton>
  </div>
);
