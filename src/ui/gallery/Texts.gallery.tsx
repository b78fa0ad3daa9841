/*
 * Shows the typography of the app: the type scale, translated texts with injected values, prices,
 * percentages and icons. The scale and the icons are drawn from lists, the other samples are
 * written out one by one.
 */
import { Icon, iconsByName } from '../pictures/Icon';
import { PercentText } from '../text/PercentText';
import { Price } from '../text/Price';
import { Text } from '../text/Text';
import { Sample } from './Sample';

/**
 * Each name doubles as the name of a CSS custom property: `h1` becomes `font: var(--h1)`. A name
 * without such a property would be drawn in the inherited font.
 */
const styles = [
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'subtitle1',
  'subtitle2',
  'body1',
  'body2',
  'caption',
  'overline',
  'button',
] as const;

export default function Texts() {
  // The values include edge cases: negative prices with and without `symbol` and `color`, and a
  // percentage above 100. The icon names come from the keys of `iconsByName`, so an icon added
  // there appears here by itself.
  return (
    <>
      <Sample name="the type scale; from 1280 px on it is larger">
        {styles.map((name) => (
          <span key={name} style={{ font: `var(--${name})` }}>
            {name}: Share the cost
          </span>
        ))}
      </Sample>
      <Sample name="marked parts, a link, one line">
        <Text id="Error.ImageUpload.size" inject={['2MB']} />
        <Text id="HeaderCheckout.step" inject={[1, 3]} />
        <Text id="HeaderCheckout.step" inject={[1, 3]} link="pp" />
        <Text id="VersionModal.description" />
        <Text value="A text too long for its line ends in three dots, wherever it is cut" numberOfLines={1} />
      </Sample>
      <Sample name="prices and percentages">
        <Price value={{ value: 5, currency: 'EUR' }} />
        <Price value={{ value: 12.5, currency: 'EUR' }} symbol color />
        <Price value={{ value: -7, currency: 'MXN' }} symbol color />
        <Price value={{ value: -7, currency: 'PLN' }} />
        <PercentText value={150} />
      </Sample>
      <Sample name="icons by name">
        <div className="GalleryLine">
          {Object.keys(iconsByName).map((name) => (
            <span key={name} title={name}>
              <Icon name={name} />
            </span>
          ))}
        </div>
        <div className="GalleryLine" style={{ color: 'var(--violet)' }}>
          {[16, 20, 24, 32, 48].map((size) => (
            <Icon key={size} name="ios-checkmark-circle" size={size} />
          ))}
        </div>
      </Sample>
    </>
  );
}
