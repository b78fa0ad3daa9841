import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PostStore } from '@/groups/PostStore';
import type { TextKey } from '@/i18n/Texts';
import { UserStore } from '@/stores/UserStore';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Text } from '@/ui/text/Text';
import { CardStatus, CardStore } from '../CardStore';
import { CheckoutStore } from '../CheckoutStore';
import { CheckoutPage } from './CheckoutPage';
import { isOnTheWayIn } from './isOnTheWayIn';
import { Terms } from './Terms';
import { useOpenGroupOf } from './useOpenGroupOf';

/** What has to be given on this step, and the rule for each. */
const entries = ['_relationship', 'tos'];
const validators = [{ min: 1 }, { bool: true }];

function confirmTitle(): TextKey {
  if (PostStore.wasInvited) return 'PostCheckout.buttonProceed';
  return CardStore.isSaved ? 'PostCheckout.buttonContinue' : 'PostCheckout.buttonSend';
}

/** A relation that is known already only needs to be confirmed. */
function chooseKnownRelation() {
  const known = PostStore.userRelation.relation?.toLowerCase();
  const choice = PostStore._relationships.find(({ entry }) => entry === known);
  if (choice && !choice.disabled && !PostStore._relationship)
    PostStore.set(`relationship.${choice.entry}`, 1);
}

const Relation = observer(function Relation() {
  const { post, adminDetails, userRelation } = PostStore;
  const isConnected = Boolean(userRelation.relation);
  useEffect(() => {
    chooseKnownRelation();
    void CardStore.load();
    void UserStore.updateFunnel('joiner_join_popup');
  }, []);

  return (
    <CheckoutPage
      step="CHECKOUT"
      title="PostCheckout.title"
      isWaiting={CardStore.status === CardStatus.PENDING}
      button={{ title: confirmTitle(), onPress: CheckoutStore.confirmRelation, entries, validators }}
    >
      <Text
        id={`PostCheckout.declareRelation.${isConnected ? 'connected' : 'not_connected'}`}
        inject={[adminDetails.name ?? '']}
      />
      <div>
        {PostStore._relationships.map(({ entry, title, disabled }) => (
          <Checkbox
            key={entry}
            store={PostStore}
            entry={`relationship.${entry}`}
            singular="relationship"
            title={title}
            // Friends share with whomever they know.
            disabled={disabled && post.relation !== 'FRIEND'}
          />
        ))}
      </div>
      <Terms />
    </CheckoutPage>
  );
});

/** Who asks to join says how they know the owner. Who was invited does so before paying. */
const RelationStep = observer(function RelationStep({ id }: { id: string }) {
  return useOpenGroupOf(id, isOnTheWayIn()) && <Relation />;
});

export default RelationStep;
