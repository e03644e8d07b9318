/**
 * Seals text with AES-GCM under a key that IndexedDB keeps between visits. Both directions share
 * one loading of that key. The sealed form is the IV in base64, a dot, and the ciphertext in
 * base64, an alphabet that has no dot of its own.
 */
const CIPHER = "AES-GCM";
const KEYS = "keys";
const KEY_NAME = "storage";

const outcome = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.addEventListener("success", () => resolve(request.result));
    request.addEventListener("error", () => reject(request.error));
  });

/** The key cannot be exported: scripts may use it, but nothing can read it out of the browser. */
async function loadKey() {
  const opening = indexedDB.open("heliva");
  opening.addEventListener("upgradeneeded", () => opening.result.createObjectStore(KEYS));
  // The new key is made before the lookup, even if it is then not needed: an IndexedDB transaction
  // ends by itself once no request is pending, so nothing else may be awaited between get and add.
  const [database, fresh] = await Promise.all([
    outcome(opening),
    crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ["encrypt", "decrypt"]),
  ]);

  const keys = database.transaction(KEYS, "readwrite").objectStore(KEYS);
  const kept: unknown = await outcome(keys.get(KEY_NAME));
  if (kept instanceof CryptoKey) return kept;
  await outcome(keys.add(fresh, KEY_NAME));
  return fresh;
}

let loading: Promise<CryptoKey> | undefined;
const key = () => (loading ??= loadKey());

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

export async function seal(text: string) {
  // GCM must not use one IV twice under the same key, so each sealing draws a new one.
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, await key(), new TextEncoder().encode(text));
  return `${toBase64(iv)}.${toBase64(new Uint8Array(data))}`;
}

export async function unseal(sealed: string) {
  const [iv = "", data = ""] = sealed.split(".");
  const bytes = await crypto.subtle.decrypt({ name: CIPHER, iv: fromBase64(iv) }, await key(), fromBase64(data));
  return new TextDecoder().decode(bytes);
}
