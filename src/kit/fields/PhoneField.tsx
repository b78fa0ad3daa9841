import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { phonePrefixes, splitPhone } from '@/services/phonePrefixes';
import './FieldBox.css';
import './PhoneField.css';

const MAX_DIGITS = 12;

/** `area` is the dial code of the country, such as "+39". */
interface TypedPhone {
  area: string;
  digits: string;
}

interface PhoneFieldProps {
  label: string;
  areaLabel: string;
  value: TypedPhone;
  onChange: (value: TypedPhone) => void;
}

export const PhoneField = ({ label, areaLabel, value, onChange }: PhoneFieldProps) => (
  <div className="FieldBox PhoneField">
    <span className="PhoneField--area">
      {value.area}
      <ChevronDownIcon fontSize="small" />
      <select
        id="phone-area"
        name="area"
        aria-label={areaLabel}
        value={value.area}
        onChange={({ target }) => onChange({ ...value, area: target.value })}
      >
        {phonePrefixes.map(({ countryCode, label: country, value: area }) => (
          <option key={countryCode} value={area}>
            {country}
          </option>
        ))}
      </select>
    </span>
    <input
      className="PhoneField--number"
      type="tel"
      inputMode="numeric"
      // Not "tel-national", as the user's number may be from another country than the preselected one.
      autoComplete="tel"
      aria-label={label}
      placeholder={label}
      value={value.digits}
      onChange={({ target }) => {
        const { area, digits } = splitPhone(target.value, value.area);
        onChange({ area, digits: digits.slice(0, MAX_DIGITS) });
      }}
      // biome-ignore lint/a11y/noAutofocus: the only field of the step
      autoFocus
    />
  </div>
);
