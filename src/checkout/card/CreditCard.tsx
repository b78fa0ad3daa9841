import { observer } from 'mobx-react-lite';
import { CardForm } from '@/card/CardForm';
import { CardStatus, CardStore } from '@/card/CardStore';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { CardPreview } from './CardPreview';
import { removeCard } from './removeCard';
import { useSavedCard } from './useSavedCard';
import './CreditCard.css';

const NewCard = observer(function NewCard() {
  const { isChangeable } = CardStore;
  return (
    <>
      {isChangeable && <Text id="CreditCard.description" />}
      <CardForm />
      <Button title="CreditCard.buttonAdd" onPress={isChangeable ? CardStore.update : CardStore.save} />
      {isChangeable && (
        <TextButton id="CreditCard.buttonCancelUpdate" onPress={() => CardStore.cancelChange()} />
      )}
    </>
  );
});

const OwnCard = observer(function OwnCard() {
  const { isDetachable } = CardStore;
  return (
    <div className="CreditCard--buttons">
      <Button title="CreditCard.buttonUpdate" onPress={() => CardStore.startChange()} />
      <Tooltip icon={!isDetachable} hide={isDetachable} description="CreditCard.tooltip.notDetachable">
        <Button
          title="CreditCard.buttonDelete"
          color="red"
          outline
          disabled={!isDetachable}
          onPress={removeCard}
        />
      </Tooltip>
    </div>
  );
});

/** Where the user adds, replaces or removes the card that pays. */
const CreditCard = observer(function CreditCard() {
  useSavedCard();

  const { status, isOpen } = CardStore;
  if (status < CardStatus.SUCCESS) {
    const failure = status === CardStatus.ERROR ? true : undefined;
    return <Screen isWaiting failure={failure} onRetry={() => CardStore.get()} />;
  }
  return (
    <Screen>
      <div className="CreditCard">
        <CardPreview />
        {isOpen ? <NewCard /> : <OwnCard />}
      </div>
    </Screen>
  );
});

export default CreditCard;
