import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { Touchable } from '../buttons/Touchable';
import { Row } from '../page/Row';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import './HelpLink.css';

interface HelpLinkProps {
  /** Class names of the row. */
  rowStyle?: string;
  /** Width class of what can be pressed. */
  helpWidth?: string;
  onPressHelp: () => unknown;
  text: TextKey;
  textStyle?: string;
  iconName?: string;
  iconColor?: string;
}

/** A line that leads to more, such as an explanation. */
export function HelpLink({
  rowStyle,
  helpWidth,
  onPressHelp,
  text,
  textStyle,
  iconName,
  iconColor,
}: HelpLinkProps) {
  return (
    <Row style={rowStyle}>
      <Touchable style={classNames('HelpLink', helpWidth)} onPress={onPressHelp}>
        <span className="HelpLink--text">
          <Text id={text} value={text} style={textStyle} />
          {iconName && <Icon name={iconName} color={iconColor} />}
        </span>
      </Touchable>
    </Row>
  );
}
