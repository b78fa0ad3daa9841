import { observer } from 'mobx-react-lite';
import { Suspense, useState } from 'react';
import { PostStore } from '@/groups/PostStore';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import { Spinner } from '@/kit/buttons/Spinner';
import { renderAppError } from '@/kit/messages/AppErrorMessage';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { sharingRulesOf } from '@/services/groups/sharingRules';
import { TextButton } from '@/ui/buttons/TextButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { ServiceRules } from '../rules/ServiceRules';
import rulesTexts from '../rules/texts';

/** Consent to the sharing rules. They open in a dialog, so that the form keeps its state. */
export const Terms = observer(function Terms() {
  const [isOpen, setOpen] = useState(false);
  const { title = '', serviceTag = '' } = PostStore.post;
  const hasRules = sharingRulesOf(serviceTag) !== undefined;
  return (
    <div>
      <Checkbox
        store={PostStore}
        entry="tos"
        title={hasRules ? 'PostCheckout.tos' : 'PostCheckout.tosCustom'}
        inject={[title]}
      />
      {hasRules && <TextButton id="PostCheckout.rules" onPress={() => setOpen(true)} />}
      <ResponsiveDialog open={isOpen} onClose={() => setOpen(false)}>
        <ErrorBoundary fallback={renderAppError}>
          <Suspense fallback={<Spinner />}>
            <FeatureTexts of={rulesTexts} />
            <ServiceRules tag={serviceTag} />
          </Suspense>
        </ErrorBoundary>
      </ResponsiveDialog>
    </div>
  );
});
