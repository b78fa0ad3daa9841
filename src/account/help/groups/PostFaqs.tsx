import { FeatureTexts } from '@/i18n/FeatureTexts';
import { runtimeKey } from '@/i18n/Texts';
import { FaqList } from '@/ui/lists/FaqList';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { Answer } from '../Answer';
import texts from './texts';

const topics = [
  'cardPayment',
  'adminTrust',
  'multipleRequests',
  'accepted',
  'loseMoney',
  'paypal',
  'adminScam',
] as const;

const PostFaqs = () => (
  <>
    <FeatureTexts of={texts} />
    <Screen title={<Text id="PostFaqs.title" />} subtitle={<Text id="PostFaqs.description" />}>
      <FaqList
        faqs={topics.map((tag) => ({ tag, title: <Text id={`PostFaqs.${tag}.title`} /> }))}
        renderContent={({ tag }) => <Answer text={runtimeKey(`PostFaqs.${tag}.description`)} />}
      />
    </Screen>
  </>
);

export default PostFaqs;
