import { useTexts } from '../useTexts';
import './FeatureDescription.css';

export function FeatureDescription({ tag }: { tag: string }) {
  const { t } = useTexts();
  return (
    <div className="FeatureDescription">
      {t.list(`Service.${tag as 'NO_FEE'}.description`).map((text) => (
        <p key={text}>{text}</p>
      ))}
    </div>
  );
}
