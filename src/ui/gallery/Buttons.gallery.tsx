import { Button } from '../buttons/Button';
import { ModalButton } from '../buttons/ModalButton';
import { longName } from './hardSamples';
import { Sample } from './Sample';

const press = () => new Promise((done) => setTimeout(done, 2000));
const colors = ['violet', 'red', 'green', 'yellow', 'blue', 'black', 'gray', 'white'] as const;

export default function Buttons() {
  return (
    <>
      <Sample name="filled, by colour">
        {colors.map((color) => (
          <Button key={color} title="DialogModal.confirm" color={color} onPress={press} />
        ))}
      </Sample>
      <Sample name="outlined, by colour">
        {colors.slice(0, -1).map((color) => (
          <Button key={color} title="DialogModal.confirm" color={color} outline onPress={press} />
        ))}
      </Sample>
      <Sample name="busy, disabled">
        <Button title="DialogModal.confirm" busy />
        <Button title="DialogModal.confirm" outline busy />
        <Button title="DialogModal.confirm" disabled />
        <Button title="DialogModal.confirm" outline disabled />
      </Sample>
      <Sample name="with an icon, own case">
        <Button title="DialogModal.confirm" icon="ios-card" color="red" onPress={press} />
        <Button title="VersionNotSupported.button" icon="md-pulse" lower onPress={press} />
        <Button title="Success.Touchable.clipboard" icon="md-share" outline lower clipboard="mivelo" />
      </Sample>
      <Sample name="a long label">
        <Button lower icon="ios-card" onPress={press}>
          Paga la tua quota del gruppo di {longName}
        </Button>
        <Button title="Success.Touchable.clipboard" outline size="small" onPress={press} />
      </Sample>
      <Sample name="at the foot of a modal">
        <ModalButton title="DialogModal.confirm" onPress={press} />
        <div className="Modal--buttons">
          <ModalButton title="DialogModal.confirm" onPress={press} />
          <ModalButton title="DialogModal.cancel" outline onPress={press} />
        </div>
      </Sample>
    </>
  );
}
