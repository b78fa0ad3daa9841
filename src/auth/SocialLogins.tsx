import type { ReactNode } from 'react';
import { Translate } from '@/i18n/Translate';
import { AppleIcon } from '@/icons/AppleIcon';
import { FacebookIcon } from '@/icons/FacebookIcon';
import { GoogleIcon } from '@/icons/GoogleIcon';
import { settings } from '@/services/settings';
import { useSocialLoginPreload } from '@/stores/auth/useSocialLoginPreload';
import { OsVersionGate } from './gates/OsVersionGate';
import { PlatformGate } from './gates/PlatformGate';
import { UserAgentGate } from './gates/UserAgentGate';
import type { SocialProvider } from './SignInStore';
import './SocialLogins.css';

interface SocialLoginButtonProps {
  name: string;
  icon: ReactNode;
  onClick: () => void;
  children: ReactNode;
}

function SocialLoginButton({ icon, children, ...button }: SocialLoginButtonProps) {
  return (
    <button type="button" {...button} className="SocialLoginButton">
      {icon}
      <span>{children}</span>
    </button>
  );
}

/** Google blocks log-ins in Facebook's in-app browser. */
const FACEBOOK_BROWSERS = ['FBAN', 'FBAV'];

export function SocialLogins({ onChoose }: { onChoose: (provider: SocialProvider) => void }) {
  useSocialLoginPreload();

  return (
    <>
      {settings.GOOGLE && (
        <UserAgentGate not appSpecificUserAgents={FACEBOOK_BROWSERS}>
          <SocialLoginButton name="google-login" icon={<GoogleIcon />} onClick={() => onChoose('GOOGLE')}>
            <Translate name="LoginOrSignup.continueWithGoogle" />
          </SocialLoginButton>
        </UserAgentGate>
      )}
      {settings.FACEBOOK && (
        <SocialLoginButton name="facebook-login" icon={<FacebookIcon />} onClick={() => onChoose('FACEBOOK')}>
          <Translate name="LoginOrSignup.continueWithFacebook" />
        </SocialLoginButton>
      )}
      {settings.APPLE && (
        <PlatformGate anyOf={['ios']}>
          <OsVersionGate greaterEqualThan="13.0">
            <SocialLoginButton name="apple-login" icon={<AppleIcon />} onClick={() => onChoose('APPLE')}>
              <Translate name="LoginOrSignup.continueWithApple" />
            </SocialLoginButton>
          </OsVersionGate>
        </PlatformGate>
      )}
    </>
  );
}
