import { when } from 'mobx';
import { useEffect, useEffectEvent } from 'react';
import { JsonStorage } from '@/device/jsonStorage';
import { isNative } from '@/device/platform';
import { registeredFlag } from '@/device/registeredFlag';
import type { UserInfo } from '@/services/records';
import { NavigationStore } from '@/stores/NavigationStore';
import { SettingStore } from '@/stores/SettingStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { UserStore } from '@/stores/UserStore';
import { SignInStore, type SocialProvider } from './SignInStore';
import { SignUpStore } from './SignUpStore';

export type Variant = 'Login' | 'Signup' | 'CompleteSignup';

/** Long enough to see the screen before it acts by itself. */
const MOMENT = 1000;

/** Whether the phone knows its user, who then only has to enter the PIN. */
async function checkPinLogin(): Promise<boolean> {
  if (!isNative()) return false;
  const [user, isDeviceRegistered] = await Promise.all([
    JsonStorage.get<UserInfo>('lastUserInfo').catch(() => null),
    registeredFlag.read(),
  ]);
  if (!isDeviceRegistered || !user?.name) return false;
  await JsonStorage.set('UserStore', { user });
  return true;
}

/** What the screen does by itself when it opens. */
export function useOpening(
  variant: Variant,
  link: URLSearchParams,
  onSocialLogin: (provider: SocialProvider) => void,
): void {
  const promoCode = link.get('promo_code') || TrackingStore.referral.promoCode;
  // After a reload there is nothing to complete.
  const isLost = variant === 'CompleteSignup' && !SignUpStore.payload;

  /** The sign-in that the link asks for, or the one by PIN. */
  const findShortcut = async (): Promise<(() => void) | undefined> => {
    const loginType = link.get('login_type');
    if (loginType === 'facebook') return () => onSocialLogin('FACEBOOK');
    if (loginType === 'google') return () => onSocialLogin('GOOGLE');
    if (variant !== 'Login' || !(await checkPinLogin())) return undefined;
    return () => NavigationStore.stack('/pin-login');
  };

  const open = useEffectEvent(() => {
    if (variant !== 'CompleteSignup') SignUpStore.reset();
    void UserStore.getPublicConfigurations();
    void SettingStore.v2GetActiveCountries();

    const { route } = NavigationStore;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const stop = () => {
      isOver = true;
      clearTimeout(timer);
    };
    void findShortcut().then((shortcut) => {
      if (shortcut && !isOver)
        timer = setTimeout(() => NavigationStore.route === route && shortcut(), MOMENT);
    });
    // Whoever types or starts a sign-in has chosen another way.
    const unwatch = when(() => SignInStore.isBusy, stop);
    document.addEventListener('input', stop);
    return () => {
      unwatch();
      document.removeEventListener('input', stop);
      stop();
    };
  });

  useEffect(() => open(), []);

  useEffect(() => {
    if (!promoCode) return;
    SignUpStore.set('promoCode', promoCode);
    void SignUpStore.checkPromoCode();
  }, [promoCode]);

  useEffect(() => {
    if (isLost) NavigationStore.topTab('/sign-up');
  }, [isLost]);
}
