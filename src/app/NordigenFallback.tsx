import { useEffect } from 'react';
import { tabChannel } from '@/device/tabChannel';

/**
 * Return page of the bank's authorization: passes the result to the window that opened it and closes itself.
 */
export default function NordigenFallback() {
  useEffect(() => {
    const parameters = new URLSearchParams(window.location.search);
    const channel = tabChannel('nordigen_channel');
    channel.postMessage(
      JSON.stringify({
        ref: parameters.get('ref'),
        error: parameters.get('error') ?? '',
        details: parameters.get('details') ?? '',
      }),
    );
    channel.close();
    window.close();
  }, []);
  return null;
}
