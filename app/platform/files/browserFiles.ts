/** Addresses of the files that a page keeps in the browser's private file system. */
export const BROWSER_FILES = 'browser-files:///';

const splitPath = (uri: string) => uri.slice(BROWSER_FILES.length).split('/').filter(Boolean);

async function walk(names: string[], create: boolean): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

export const openFolder = (uri: string, create = false) => walk(splitPath(uri), create);

/** The folder that holds the address, and the name in it. */
export async function locate(uri: string): Promise<{ parent: FileSystemDirectoryHandle; name: string }> {
  const names = splitPath(uri);
  const name = names.pop() ?? '';
  return { parent: await walk(names, false), name };
}

/** The content behind a file address of this platform layer, a blob address or a web address. */
export async function readBlob(uri: string): Promise<Blob> {
  if (!uri.startsWith(BROWSER_FILES)) return (await fetch(uri)).blob();
  const { parent, name } = await locate(uri);
  return (await parent.getFileHandle(name)).getFile();
}

export function getFileName(uri: string): string {
  const name = uri.split('/').pop() || 'file';
  // Only web addresses are encoded: in a stored file's name "%" is a plain sign.
  return uri.startsWith(BROWSER_FILES) ? name : decodeURIComponent(name);
}

/** An address of the content for a new tab or a download, which have long read it when it ends. */
export function lendAddress(content: Blob): string {
  const address = URL.createObjectURL(content);
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return address;
}

/** Puts the content among the user's downloads. */
export function saveFile(content: Blob, name: string): void {
  Object.assign(document.createElement('a'), { href: lendAddress(content), download: name }).click();
}
