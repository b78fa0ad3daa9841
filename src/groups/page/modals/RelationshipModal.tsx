import { observer } from 'mobx-react-lite';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Form } from '@/ui/fields/Form';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../../PostStore';

/** Asks how two people know each other. The modal's callback handles the answer: see `openRelationDialog`. */
const RelationshipModal = observer(function RelationshipModal() {
  return (
    <Modal target="relationship" title="RelationshipModal.title" closable>
      <Text id="RelationshipModal.description" />
      <Form
        store={PostStore}
        entries={PostStore._relationships.map(({ entry, title }) => ({
          form: 'checkbox',
          entry: `relationship.${entry}`,
          title,
          singular: 'relationship',
          chosen: '_relationship',
        }))}
      />
      <ModalButton
        title="RelationshipModal.button"
        store={PostStore}
        entries={['_relationship']}
        validators={[{ min: 1 }]}
        onPress={() => ModalStore.success('relationship')}
      />
    </Modal>
  );
});

export default RelationshipModal;
