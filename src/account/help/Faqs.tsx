import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { runtimeKey } from '@/i18n/Texts';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { UserStore } from '@/stores/UserStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { FaqList } from '@/ui/lists/FaqList';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { Answer } from './Answer';
import { SupportChatWidget } from './SupportChatWidget';
import { SupportStore } from './SupportStore';
import './Faqs.css';

const Faqs = observer(function Faqs() {
  const { lang } = UserStore.user;
  // The service translates the answers into the account's language.
  // biome-ignore lint/correctness/useExhaustiveDependencies: reloads when the language changes
  useEffect(() => void SupportStore.getFaqs(), [lang]);

  const { faqs, status } = SupportStore;
  const isLoaded = faqs.length > 0 || status.faqs === 'SUCCESS';
  const failure = (!isLoaded && status.faqs === 'ERROR') || undefined;
  return (
    <Screen
      title={useIsWide() ? <Text id="Faqs.title" /> : undefined}
      isLoading={!isLoaded}
      failure={failure}
      onRetry={SupportStore.getFaqs}
    >
      <FaqList
        faqs={faqs.map(({ title, name, text, tag }) => {
          const question = title || name || '';
          return { title: <Text id={runtimeKey(question)} value={question} />, tag: tag ?? question, text };
        })}
        renderContent={({ text }) => <Answer text={text} />}
      />
      <nav className="Faqs--more">
        <AppLink to="/faqs/service-support">
          <Text id="Faqs.askForSupport" />
        </AppLink>
      </nav>
      {UserStore.isCustomerCareChatAvailableMarketCountry && <SupportChatWidget />}
    </Screen>
  );
});

export default Faqs;
