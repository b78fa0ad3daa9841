import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { CardIcon } from '@/icons/CardIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { PaperPlaneIcon } from '@/icons/PaperPlaneIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/page/Screen';
import { Text, type TextValues } from '@/ui/text/Text';
import './SuccessPage.css';

const stepIcons = [
  ['request', PersonAddIcon],
  ['answer', PaperPlaneIcon],
  ['payment', CardIcon],
] as const;

interface SuccessPageProps {
  title: TextKey;
  description: TextKey;
  inject?: TextValues;
  /** What happens next. */
  steps?: Partial<Record<(typeof stepIcons)[number][0], ReactNode>>;
  button: TextKey;
  onPress: () => unknown;
  children?: ReactNode;
  below?: ReactNode;
}

export const SuccessPage = ({
  title,
  description,
  inject,
  steps,
  button,
  onPress,
  children,
  below,
}: SuccessPageProps) => (
  <Screen
    noBack
    title={
      <>
        <CheckCircleIcon className="SuccessPage--mark" /> <Text id={title} />
      </>
    }
  >
    <div className="SuccessPage">
      <b>
        <Text id={description} inject={inject} />
      </b>
      {steps && (
        <ul className="SuccessPage--steps">
          {stepIcons.map(
            ([step, Icon]) =>
              steps[step] && (
                <li key={step}>
                  <Icon />
                  <span>{steps[step]}</span>
                </li>
              ),
          )}
        </ul>
      )}
      {children}
      <Button title={button} color="red" onPress={onPress} />
      {below}
    </div>
  </Screen>
);
