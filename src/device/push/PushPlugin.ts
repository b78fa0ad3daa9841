export interface PushHandlers {
  /** Called when a notification arrives while the app is open. */
  onDisplay(message: unknown): void;
  /** Called when the user taps a notification of the phone, or one of its buttons. */
  onOpen(button: string | undefined, message: unknown): void;
}

/** Push notifications of one platform, as `PushService` needs them. All methods can reject. */
export interface PushPlugin {
  /** Replaces the former handlers. */
  initialize(handlers: PushHandlers): Promise<unknown>;
  /** Whether the user can be asked for permission. */
  isConsentTriggerable(): Promise<boolean>;
  /** Subscribes the device to the notifications of this user. */
  setUserId(id: number | string): Promise<unknown>;
  /** Resolves once the user has responded. */
  showNativePrompt(): Promise<unknown>;
}
