import type { ComponentType, ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import type { IconProps } from '@/icons/IconFrame';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import './SettingsSection.css';

interface SettingsSectionProps {
  title: TextKey;
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
  Icon: ComponentType<IconProps>;
  /** Without it there is nothing to save. */
  onSave?: () => Promise<unknown>;
  children: ReactNode;
  /** What has nothing to do with the saving. */
  footer?: ReactNode;
}

/** A part of the settings that opens by a press. What it loads comes then. */
export function SettingsSection(props: SettingsSectionProps) {
  const { title, isOpen, onToggle, Icon, onSave, children, footer } = props;
  return (
    <details
      className="SettingsSection"
      open={isOpen}
      onToggle={({ currentTarget }) => onToggle(currentTarget.open)}
    >
      <summary>
        <Icon className="SettingsSection--icon" />
        <h2>
          <Text id={title} />
        </h2>
        <ChevronDownIcon className="SettingsSection--arrow" />
      </summary>
      {isOpen && (
        <div className="SettingsSection--content">
          {children}
          {onSave && <Button title="AccountSettingsTab.button" lower onPress={onSave} />}
          {footer}
        </div>
      )}
    </details>
  );
}
