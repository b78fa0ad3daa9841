import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import './PermissionBox.css';

/** Illustration of the browser's permission dialog, with a pointer that clicks "Allow". */
export const PermissionBox = observer(function PermissionBox() {
  const { get } = LanguageStore;
  return (
    <svg className="PermissionBox" viewBox="70 160 1060 560" aria-hidden="true">
      <rect className="PermissionBox--box" x="119" y="202" width="941" height="361" rx="28" />
      <text x="170" y="280">
        {window.location.host} {get('PushTutorial.asks')}
      </text>
      <path className="PermissionBox--line" d="m984 250 28 28m0-28-28 28" />
      <path
        className="PermissionBox--line"
        d="M174 358c8-8 8-16 8-28a18 18 0 0 1 36 0c0 12 0 20 8 28zm18 10a8 8 0 0 0 16 0"
      />
      <text x="250" y="360">
        {get('PushTutorial.question')}
      </text>
      <rect className="PermissionBox--block" x="548" y="440" width="225" height="84" rx="42" />
      <text className="PermissionBox--label" x="660" y="496">
        {get('PushTutorial.block')}
      </text>
      <rect className="PermissionBox--allow" x="794" y="440" width="225" height="84" rx="42" />
      <text className="PermissionBox--label" data-inverse x="906" y="496">
        {get('PushTutorial.allow')}
      </text>
      {['touch', 'wave', 'echo'].map((name) => (
        <circle key={name} className="PermissionBox--ring" data-ring={name} cx="906" cy="482" r="124" />
      ))}
      <path className="PermissionBox--pointer" d="M912 500v86l20-18 16 38 20-9-16-37h28z" />
    </svg>
  );
});
