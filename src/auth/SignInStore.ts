import { runInAction } from 'mobx';
import { runtimeKey, type TextKey } from '@/i18n/Texts';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { failureKind, serverMessage } from '@/services/AppError';
import { failureKey } from '@/services/failureText';
import { dispatchPixel } from '@/services/pixel';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthClient, type AuthRequestOptions, type SignInCredentials } from '@/stores/auth/AuthClient';
import { recaptcha } from '@/stores/auth/recaptcha';
import { LoaderStore } from '@/stores/LoaderStore';
import { RemoteConfiguration } from '@/stores/user/RemoteConfiguration';
import { SignUpStore } from './SignUpStore';

export type SocialProvider = 'GOOGLE' | 'FACEBOOK' | 'APPLE';

/** `SocialLogins` has it loaded before anybody can press. */
async function prepare(provider: SocialProvider) {
  const { v2PrepareApple, v2PrepareFacebook, v2PrepareGoogle } = await import('@/stores/auth/socialSignIn');
  return { GOOGLE: v2PrepareGoogle, FACEBOOK: v2PrepareFacebook, APPLE: v2PrepareApple }[provider]();
}

/** The service itself said no. A broken service, or the page of a public network, says nothing about the password. */
function isRefusal(failure: unknown): boolean {
  const { status = 0, error } = Object(failure);
  return failureKind(failure) === 'refused' && (status >= 400 || Boolean(error));
}

/** The service wants another captcha, or one at all. That says nothing about the person. */
const isAboutCaptcha = (failure: unknown): boolean => /captcha/i.test(serverMessage(failure) ?? '');

const reasonOf = (failure: unknown) => runtimeKey(failureKey(failure) ?? '');

function refusalText(failure: unknown): TextKey {
  return Object(failure).error === 'PasswordExpired'
    ? 'LoginOrSignup.Login.passwordExpired'
    : 'LoginOrSignup.Login.noCredential';
}

/** Signing in, by whichever way. What goes wrong is answered as the key of its message. */
export const SignInStore = createStore(
  class SignInStore extends BaseStore {
    /** From a press to the end of what it started. Meanwhile no other press counts. */
    isBusy!: boolean;

    override factory() {
      this.isBusy = false;
    }

    byEmail(username: string, password: string, params: AuthRequestOptions['params']) {
      return this.attempt(async (recaptchaToken) => {
        LoaderStore.show('Login.loader');
        const credentials = { provider: 'INTERNAL', username, password } as const;
        return this.open(credentials, { recaptchaToken, params }, refusalText);
      }, 'button-click-login');
    }

    /** Somebody whom only the provider knows goes on to sign up with what it told. */
    byProvider(provider: SocialProvider, params: AuthRequestOptions['params']) {
      return this.attempt(async (recaptchaToken) => {
        // Apple's own window would lie under the loader.
        if (provider !== 'APPLE') LoaderStore.show('Login.loader');
        const person = await prepare(provider);
        if (!person) return undefined;
        LoaderStore.show('Login.loader');
        const { socialAccessToken: token, name, surname, email } = person;
        return this.open({ provider, token }, { recaptchaToken, params }, () => {
          SignUpStore.continueWith({ provider, token, name, surname, email });
          return undefined;
        });
      }, 'button-click-login-social');
    }

    private async attempt(
      way: (recaptchaToken: string | undefined) => Promise<TextKey | undefined>,
      pixelName: string,
    ): Promise<TextKey | undefined> {
      if (this.isBusy) return undefined;
      this.isBusy = true;
      dispatchPixel(pixelName);
      try {
        const { status, token } = await recaptcha.getForGuest();
        return status === 'EXPIRED' ? undefined : await way(token);
      } catch (failure) {
        console.error('The sign-in was not completed', failure);
        return 'Error.generic';
      } finally {
        LoaderStore.hide();
        runInAction(() => {
          this.isBusy = false;
        });
      }
    }

    private async open(
      credentials: SignInCredentials,
      options: AuthRequestOptions,
      onRefusal: (failure: unknown) => TextKey | undefined,
    ): Promise<TextKey | undefined> {
      let token: string;
      try {
        ({ token } = await AuthClient.signIn(credentials, options));
      } catch (failure) {
        if (isAboutCaptcha(failure)) {
          // The operator has changed the rules since the page was opened: the next press knows them.
          RemoteConfiguration.set('publicConfigurations', null);
          return 'Error.Captcha.failed';
        }
        return isRefusal(failure) ? onRefusal(failure) : reasonOf(failure);
      }
      LoaderStore.hide();
      void AppShellStore.checkPinAuth(token);
      await AppShellStore.onAuthSuccess({ token });
      return undefined;
    }
  },
);
