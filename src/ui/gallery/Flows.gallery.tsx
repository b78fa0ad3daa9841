import { useState } from 'react';
import { logoImage } from '@/icons/logoImage';
import { Button } from '../buttons/Button';
import { TouchableRow } from '../buttons/TouchableRow';
import { BottomBar } from '../page/BottomBar';
import { FlowAppBar } from '../page/FlowAppBar';
import { PageLayout } from '../page/PageLayout';
import { VerticalStepper } from '../page/VerticalStepper';
import { Image } from '../pictures/Image';
import { Text } from '../text/Text';
import { Sample } from './Sample';

const press = () => new Promise((done) => setTimeout(done, 2000));
const back = () => undefined;

/** Shown on demand, because fixed bars would cover the other samples. */
function Bars() {
  const [variant, setVariant] = useState<'default' | 'error' | 'success'>();
  return (
    <>
      {(['default', 'error', 'success'] as const).map((name) => (
        <Button key={name} lower outline onPress={() => setVariant(name)}>
          {name}
        </Button>
      ))}
      {variant && (
        <>
          <FlowAppBar title="Bank account" variant={variant} onClickBack={() => setVariant(undefined)} />
          <BottomBar variant={variant} onBack={() => setVariant(undefined)} onClick={press} />
        </>
      )}
    </>
  );
}

export default function Flows() {
  return (
    <>
      <Sample name="buttons of a step">
        <PageLayout disableGutters onClick={press} onBack={back} />
        <PageLayout disableGutters variant="success" onClick={press} onBack={back} />
        <PageLayout disableGutters variant="success" disabled>
          Withdraw € 25.00
        </PageLayout>
      </Sample>
      <Sample name="bars of a flow's page">
        <Bars />
      </Sample>
      <Sample name="steps">
        <VerticalStepper
          items={[
            { label: 1, description: 'Choose the group that suits you' },
            {
              label: 2,
              description:
                'Send your request. The admin has 24 hours to accept it, and you pay nothing until then',
            },
            { label: 3, description: 'Pay your share and enjoy' },
          ]}
        />
      </Sample>
      <Sample name="pictures, a row">
        <TouchableRow onPress={press}>
          <Image source={logoImage} className="GallerySquare" />
          <Text value="A row that can be pressed" />
        </TouchableRow>
        <Image uri="avatars/default-avatar.png" className="GallerySquare" />
        <Image uri="/missing.png" className="GallerySquare" />
      </Sample>
    </>
  );
}
