import { createPublicKey, verify, type KeyObject } from 'node:crypto';
import { Refusal } from './routes';

/** How far a device's clock may be from this machine's. */
const TOLERANCE_S = 10 * 60;

/** "user|device|seconds" */
export const readNonce = (nonce: unknown): { user: string; device: string } => {
  const [user, device, seconds] = String(nonce ?? '').split('|');
  if (!(Math.abs(Date.now() / 1000 - Number(seconds)) < TOLERANCE_S)) throw new Refusal(400, 'NOUNCE_INVALID');
  return { user, device };
};

const keyOf = (text: string): KeyObject =>
  text.includes('BEGIN')
    ? createPublicKey(text)
    : createPublicKey({ key: Buffer.from(text, 'base64'), format: 'der', type: 'spki' });

/** Devices sign with RSA and SHA-256 and send both the key and the signature in base 64. */
export const isSigned = (text: string, signature: unknown, publicKey: unknown): boolean => {
  try {
    return verify('sha256', Buffer.from(text), keyOf(String(publicKey)), Buffer.from(String(signature), 'base64'));
  } catch {
    return false;
  }
};
