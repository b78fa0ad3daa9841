/** What `PushService` needs of a platform's push messages. Each operation may fail. */
export interface PushPlugin {
  /** From now on `onDisplay` gets each message that comes while the app is open, instead of the one given before. */
  initialize(appId: string, onDisplay: (message: unknown) => void): Promise<unknown>;
  /** Whether the user can be asked for permission now. */
  isConsentTriggerable(): Promise<boolean>;
  /** From now on the device gets the messages for this user. */
  setUserId(id: number | string): Promise<unknown>;
  /** Settles when the user has answered. */
  showNativePrompt(): Promise<unknown>;
}
