import { observer } from 'mobx-react-lite';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Form } from '@/ui/fields/Form';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../../PostStore';
import type { Checkout } from '../../post/Checkout';

/** Asks how two people know each other, for `openRelationDialog`, which handles the answer. */
const RelationshipModal = observer(function RelationshipModal() {
  const store = (ModalStore.params.relationship.checkout ?? PostStore) as Checkout;
  return (
    <Modal target="relationship" title="RelationshipModal.title" closable>
      <Text id="RelationshipModal.description" />
      <Form
        store={store}
        entries={store._relationships.map(({ entry, title }) => ({
          form: 'checkbox',
          entry: `relationship.${entry}`,
          title,
          singular: 'relationship',
          chosen: '_relationship',
        }))}
      />
      <ModalButton
        title="RelationshipModal.button"
        store={store}
        entries={['_relationship']}
        validators={[{ min: 1 }]}
        onPress={() => ModalStore.success('relationship')}
      />
    </Modal>
  );
});

export default RelationshipModal;
