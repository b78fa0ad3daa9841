export async function loadBinaryData(address: string): Promise<Uint8Array<ArrayBuffer>> {
  const reply = await fetch(address, { headers: { 'X-Requested-With': 'xhr' } }).catch(() => undefined);
  if (reply?.status !== 200)
    throw new Error(`failed to load binary data, code "${reply?.status ?? 0}" from "${address}"`);
  return new Uint8Array(await reply.arrayBuffer());
}
