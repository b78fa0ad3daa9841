import { Row } from '../page/Row';
import { Icon, iconsByName } from '../pictures/Icon';
import { PercentText } from '../text/PercentText';
import { Price } from '../text/Price';
import { Text } from '../text/Text';
import { Sample } from './Sample';

export default function Texts() {
  return (
    <>
      <Sample name="sizes and weights">
        <Text value="Titles, 22 semi-bold" style="ts22 tfsb" />
        <Text value="Larger text, 18 medium" style="ts18 fw500" />
        <Text value="Text, 16 regular" style="ts16" />
        <Text value="Small text, 14 regular, in grey" style="ts14 gray" />
        <Text value="Captions, 12 regular" style="ts12 gray" />
      </Sample>
      <Sample name="marked parts, a link, one line">
        <Text id="Error.ImageUpload.size" inject={['2MB']} />
        <Text id="HeaderCheckout.step" inject={[1, 3]} />
        <Text id="HeaderCheckout.step" inject={[1, 3]} link="pp" />
        <Text id="VersionModal.description" style="ts14" />
        <Text
          value="A text too long for its line ends in three dots, wherever it is cut"
          style="wp100"
          numberOfLines={1}
        />
      </Sample>
      <Sample name="prices and percentages">
        <Price value={{ value: 5, currency: 'EUR' }} style="ts18 tfsb" />
        <Price value={{ value: 12.5, currency: 'EUR' }} symbol color />
        <Price value={{ value: -7, currency: 'MXN' }} symbol color />
        <Price value={{ value: -7, currency: 'PLN' }} />
        <PercentText value={150} />
      </Sample>
      <Sample name="icons by name">
        <Row style="fww">
          {Object.keys(iconsByName).map((name) => (
            <span key={name} title={name}>
              <Icon name={name} style="m2" />
            </span>
          ))}
        </Row>
        <Row style="fww violet">
          {[16, 20, 24, 32, 48].map((size) => (
            <Icon key={size} name="ios-checkmark-circle" size={size} style="m2" />
          ))}
        </Row>
      </Sample>
    </>
  );
}
