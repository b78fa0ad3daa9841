import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { lazySettings } from '@/services/lazySettings';
import { ModalStore } from '@/stores/ModalStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { HelpLink } from '@/ui/fields/HelpLink';
import { GuideFilm } from '@/ui/page/GuideFilm';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import './PostHelpRow.css';

/**
 * Explains how groups work, in a video if one is configured, otherwise in a dialog. Also links to the FAQs.
 */
export const PostHelpRow = observer(function PostHelpRow() {
  const [isPlaying, setPlaying] = useState(false);
  const title = PostStore.isUserOwned ? 'Post.helpHowAdmin' : 'Post.helpHowJoiner';
  return (
    <>
      <div className="PostHelpRow">
        <HelpLink
          text={title}
          iconName="md-help-circle"
          onPressHelp={() => (lazySettings.GUIDE_VIDEO ? setPlaying(true) : ModalStore.pending('howPost'))}
        />
        <AppLink to="/faqs/post" className="PostHelpRow--questions">
          <Text id="Post.aboutGroups" />
        </AppLink>
      </div>
      <GuideFilm
        film={lazySettings.GUIDE_VIDEO}
        open={isPlaying}
        title={title}
        onClose={() => setPlaying(false)}
      />
    </>
  );
});
