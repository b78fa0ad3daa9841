import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/page/Screen';
import { VerticalStepper } from '@/ui/page/VerticalStepper';
import { Text, type TextValues } from '@/ui/text/Text';
import './SuccessPage.css';

interface SuccessPageProps {
  title: TextKey;
  description: TextKey;
  inject?: TextValues;
  /** Next steps, shown as a numbered list. */
  steps?: ReactNode[];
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
  <Screen noBack title={<Text id={title} />}>
    <div className="SuccessPage">
      <CheckCircleIcon className="SuccessPage--mark" />
      <b>
        <Text id={description} inject={inject} />
      </b>
      {steps && (
        <VerticalStepper items={steps.map((step, index) => ({ label: index + 1, description: step }))} />
      )}
      {children}
      <Button title={button} color="red" onPress={onPress} />
      {below}
    </div>
  </Screen>
);
