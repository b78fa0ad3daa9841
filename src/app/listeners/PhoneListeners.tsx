import { DeepLinkListener } from './DeepLinkListener';
import { HardwareBackHandler } from './HardwareBackHandler';
import { StatusBarByRoute } from './StatusBarByRoute';

/** What the app hears from a phone and tells it. */
export default function PhoneListeners() {
  return (
    <>
      <DeepLinkListener />
      <HardwareBackHandler />
      <StatusBarByRoute />
    </>
  );
}
