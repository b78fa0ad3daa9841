/** What the app does with messages. */
export interface PushHandlers {
  /** One has come while the app is open. */
  onDisplay(message: unknown): void;
  /** The user has pressed one among those of the phone, or one of its buttons. */
  onOpen(button: string | undefined, message: unknown): void;
}

/** What `PushService` needs of a platform's push messages. Each operation may fail. */
export interface PushPlugin {
  /** From now on these get the messages, instead of those given before. */
  initialize(handlers: PushHandlers): Promise<unknown>;
  /** Whether the user can be asked for permission now. */
  isConsentTriggerable(): Promise<boolean>;
  /** From now on the device gets the messages for this user. */
  setUserId(id: number | string): Promise<unknown>;
  /** Settles when the user has answered. */
  showNativePrompt(): Promise<unknown>;
}
