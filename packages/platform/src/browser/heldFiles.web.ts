const held = new Map<string, Blob>();

/** The browser has no file system: picked and downloaded files are held here, under the address the app knows. */
export function holdFile(content: Blob, address = URL.createObjectURL(content)) {
  held.set(address, content);
  return address;
}

export const isHeld = (address: string) => held.has(address);

export function heldFile(address: string) {
  const content = held.get(address);
  if (!content) throw new Error(`No such file: ${address}`);
  return content;
}

export const releaseFile = (address: string) => void held.delete(address);
