export interface PushHandlers {
  /** Called when a notification arrives while the app is open. */
  onDisplay(message: unknown): void;
  /** Called when the user taps a notification of the phone, or one of its buttons. */
  onOpen(button: string | undefined, message: unknown): void;
}

/** All methods can reject. */
export interface PushPlugin {
  /** Replaces the former handlers. */
  initialize(handlers: PushHandlers): Promise<unknown>;
  isConsentTriggerable(): Promise<boolean>;
  setUserId(id: number | string): Promise<unknown>;
  showNativePrompt(): Promise<unknown>;
}
