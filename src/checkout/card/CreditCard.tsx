import { observer } from 'mobx-react-lite';
import { CardForm } from '@/card/CardForm';
import { CardStatus, CardStore } from '@/card/CardStore';
import { useNextFocus } from '@/kit/payment/useNextFocus';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { Screen } from '@/ui/page/Screen';
import { Text } from '@/ui/text/Text';
import { CardPreview } from './CardPreview';
import { removeCard } from './removeCard';
import { useSavedCard } from './useSavedCard';
import './CreditCard.css';

const Buttons = observer(function Buttons() {
  const { isOpen, isChangeable, isSaved, isDetachable } = CardStore;
  const submit = isChangeable ? CardStore.update : CardStore.save;
  return (
    <div className="CreditCard--buttons">
      <Button
        title={isOpen ? 'CreditCard.buttonAdd' : 'CreditCard.buttonUpdate'}
        color={isChangeable ? 'green' : 'violet'}
        onPress={isOpen ? submit : () => CardStore.startChange()}
      />
      <Tooltip
        icon={!isDetachable}
        hide={isDetachable}
        description={`CreditCard.tooltip.${isSaved ? 'notDetachable' : 'empty'}`}
      >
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

const CreditCard = observer(function CreditCard() {
  useSavedCard();

  const { status, isOpen, isChangeable } = CardStore;
  const formRef = useNextFocus(isOpen);
  if (status < CardStatus.SUCCESS) {
    const failure = status === CardStatus.ERROR ? true : undefined;
    return <Screen isLoading failure={failure} onRetry={() => CardStore.get()} />;
  }
  return (
    <Screen>
      <div className="CreditCard">
        <CardPreview />
        <div ref={formRef} className="CreditCard--form" tabIndex={-1}>
          {isChangeable && <Text id="CreditCard.description" />}
          {isOpen && <CardForm />}
          <Buttons />
          {isChangeable && (
            <TextButton id="CreditCard.buttonCancelUpdate" onPress={() => CardStore.cancelChange()} />
          )}
        </div>
      </div>
    </Screen>
  );
});

export default CreditCard;
