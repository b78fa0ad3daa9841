import { useState } from 'react';
import { CloseIcon } from '@/icons/CloseIcon';
import { PencilIcon } from '@/icons/PencilIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { OutlinedSelect } from '@/kit/fields/OutlinedSelect';
import { SelectableList } from '@/kit/fields/SelectableList';
import { StarsField } from '@/kit/fields/StarsField';
import { AppErrorMessage } from '@/kit/messages/AppErrorMessage';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import { KitSnackbar, type KitSnackbarProps } from '@/kit/messages/KitSnackbar';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { CardBrand } from '@/kit/payment/CardBrand';
import { PaymentOptionCard } from '@/kit/payment/PaymentOptionCard';
import { SwipeSlider } from '@/kit/payment/SwipeSlider';
import { Badge } from '@/kit/text/Badge';
import { InlineBadge } from '@/kit/text/InlineBadge';
import { Stars } from '@/kit/text/Stars';
import { useSnackbar } from '@/stores/useSnackbar';
import AppSnackbar from '../messages/AppSnackbar';
import { dialCodes, longName } from './hardSamples';
import { Sample } from './Sample';

const press = () => new Promise((done) => setTimeout(done, 2000));
const colors = ['primary', 'secondary'] as const;

const plans = [
  { name: 'family', title: 'Family', description: '6 people, monthly', external: <b>€ 4.99 / m</b> },
  { name: 'duo', title: 'Duo', description: '2 people, yearly', external: <b>€ 8.49 / m</b> },
  { name: 'student', title: 'Student', description: 'Not in your country', disabled: true },
];

function Choices({ variant, several }: { variant?: 'withDivider' | 'withTick'; several?: boolean }) {
  const [names, setNames] = useState(['family']);
  const choose = (name: string) => {
    if (!several) setNames([name]);
    else setNames(names.includes(name) ? names.filter((one) => one !== name) : [...names, name]);
  };
  return (
    <SelectableList
      variant={variant}
      options={plans}
      value={several ? names : (names[0] ?? '')}
      onChange={choose}
    />
  );
}

function Rating() {
  const [whole, setWhole] = useState(3);
  const [half, setHalf] = useState(2.5);
  return (
    <>
      <StarsField aria-label="The app" value={whole} onChange={setWhole} />
      <StarsField aria-label="Kindness" value={half} step={0.5} size={32} onChange={setHalf} />
    </>
  );
}

function Dialog() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <FlatButton variant="outlined" onClick={() => setOpen(true)}>
        Open the dialog
      </FlatButton>
      <ResponsiveDialog open={isOpen} onClose={close}>
        <h2>Rename your device</h2>
        <p>The name helps you to tell your devices apart when you look for one that you no longer use.</p>
        <OutlinedSelect placeholder="Kind of device" options={dialCodes} aria-label="Kind of device" />
        <FlatButton variant="contained" fullWidth onClick={() => press().then(close)}>
          Save
        </FlatButton>
      </ResponsiveDialog>
    </>
  );
}

function Snackbars() {
  const [variant, setVariant] = useState<KitSnackbarProps['variant']>();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {(['success', 'error', 'warning', 'info'] as const).map((name) => (
        <FlatButton
          key={name}
          size="small"
          variant="outlined"
          onClick={() => {
            setVariant(name);
            setOpen(true);
          }}
        >
          {name}
        </FlatButton>
      ))}
      <KitSnackbar
        open={isOpen}
        onClose={() => setOpen(false)}
        variant={variant}
        message="We are not able to process your request. Your account has been limited."
      />
    </>
  );
}

function Notifications() {
  const { setSnackbar, closeSnackbar } = useSnackbar();
  const message = 'Giulia would like to join your group Streaming for the family, and wrote you a few words';
  const actions = ['Accept', 'Refuse'].map((label) => ({ label, onClick: closeSnackbar }));
  return (
    <>
      <FlatButton
        size="small"
        variant="outlined"
        onClick={() => setSnackbar({ message, actions, onClick: closeSnackbar })}
      >
        request
      </FlatButton>
      {(['info', 'warning', 'error', 'success'] as const).map((variant) => (
        <FlatButton
          key={variant}
          size="small"
          variant="outlined"
          onClick={() =>
            setSnackbar({ variant, title: 'Identity document', message: 'The picture is too large' })
          }
        >
          {variant}
        </FlatButton>
      ))}
      <AppSnackbar />
    </>
  );
}

export default function Kit() {
  return (
    <>
      <Sample name="flat buttons">
        {colors.map((color) => (
          <div key={color} className="GalleryLine">
            <FlatButton color={color} variant="contained" onClick={press}>
              Contained
            </FlatButton>
            <FlatButton color={color} variant="outlined" onClick={press}>
              Outlined
            </FlatButton>
            <FlatButton color={color} onClick={press}>
              Text
            </FlatButton>
          </div>
        ))}
      </Sample>
      <Sample name="small, busy, disabled, full width">
        <div className="GalleryLine">
          <FlatButton
            size="small"
            variant="contained"
            color="secondary"
            startIcon={<PencilIcon fontSize="small" />}
          >
            Create
          </FlatButton>
          <FlatButton size="small" variant="contained" busy>
            Log in
          </FlatButton>
          <FlatButton size="small" variant="outlined" disabled>
            Log in
          </FlatButton>
        </div>
        <FlatButton variant="contained" fullWidth disabled>
          Continue to your space
        </FlatButton>
      </Sample>
      <Sample name="icon buttons: default, contained, outlined, filled, disabled">
        {colors.map((color) => (
          <div key={color} className="GalleryLine">
            {(['default', 'contained', 'outlined', 'filled'] as const).map((variant) => (
              <MvIconButton key={variant} variant={variant} color={color} aria-label="Share">
                <ShareIcon fontSize="small" />
              </MvIconButton>
            ))}
            <MvIconButton variant="contained" color={color} shape="rounded" size="large" aria-label="Share">
              <ShareIcon />
            </MvIconButton>
            <MvIconButton variant="contained" color={color} disabled aria-label="Share">
              <ShareIcon fontSize="small" />
            </MvIconButton>
          </div>
        ))}
        <MvIconButton size="small" aria-label="Close">
          <CloseIcon fontSize="small" />
        </MvIconButton>
      </Sample>
      <Sample name="badges">
        <InlineBadge badgeContent="new" color="secondary">
          Groups near you
        </InlineBadge>
        <InlineBadge badgeContent="identity document verified" color="primary">
          {longName}
        </InlineBadge>
        <div className="GalleryLine">
          {[3, 128].map((count) => (
            <Badge key={count} badgeContent={count} color="secondary">
              <MvIconButton variant="filled" color="primary" aria-label="Share">
                <ShareIcon fontSize="small" />
              </MvIconButton>
            </Badge>
          ))}
        </div>
      </Sample>
      <Sample name="choice: standard">
        <Choices />
      </Sample>
      <Sample name="choice: several, with ticks">
        <Choices variant="withTick" several />
      </Sample>
      <Sample name="choice: with dividers">
        <Choices variant="withDivider" />
      </Sample>
      <Sample name="select">
        <OutlinedSelect placeholder="Choose a country" options={dialCodes} aria-label="Dial code" />
        <OutlinedSelect options={dialCodes} defaultValue="+34" aria-label="Dial code" />
      </Sample>
      <Sample name="stars: shown, given whole or in halves">
        <Stars value={4.3} />
        <Stars value={2.5} size={28} />
        <Rating />
      </Sample>
      <Sample name="a tip at the foot of a step">
        <DashedInfoBox
          title="How many places?"
          body="Most people share with three or four others. Keep a place for yourself, and mind how many devices the service allows at the same time."
        />
      </Sample>
      <Sample name="dialog">
        <Dialog />
      </Sample>
      <Sample name="snackbars">
        <div className="GalleryLine">
          <Snackbars />
        </div>
      </Sample>
      <Sample name="the app's snackbar">
        <div className="GalleryLine">
          <Notifications />
        </div>
      </Sample>
      <Sample name="in place of a failed micro-frontend">
        <AppErrorMessage />
      </Sample>
      <Sample name="payment methods">
        <SwipeSlider names={['Card', 'Wallet']} onStepChange={press}>
          <PaymentOptionCard
            text={longName}
            icon={<CardBrand brand="mastercard" />}
            description={{ text: 'Card number', body: '•••• •••• •••• 4444' }}
            subDescription="11/2031"
          />
          <PaymentOptionCard
            name="WALLET"
            text="Wallet"
            description={{ text: 'Available balance' }}
            subDescription="€ 1234.50"
          />
        </SwipeSlider>
        {['mastercard', 'visa', 'amex', 'postepay', 'diners'].map((brand) => (
          <CardBrand key={brand} brand={brand} />
        ))}
      </Sample>
    </>
  );
}
