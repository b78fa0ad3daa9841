const texts = {
  button: 'Login',
  emailPlaceholder: 'Email',
  facebook: 'Continue with Facebook',
  forgot: 'Forgot password?',
  google: 'Continue with Google',
  apple: 'Continue with Apple',
  or: 'or',
  passwordPlaceholder: 'Password',
  signup: 'Signup',
  title: 'Welcome back',
  loader: 'Just a moment…',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Login: typeof texts;
  }
}
