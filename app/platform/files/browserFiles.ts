/** Our URI scheme for files in the browser's origin private file system. */
export const BROWSER_FILES = 'browser-files:///';

const splitPath = (uri: string) => uri.slice(BROWSER_FILES.length).split('/').filter(Boolean);

async function walk(names: string[], create: boolean): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

export const openFolder = (uri: string, create = false) => walk(splitPath(uri), create);

export async function locate(uri: string): Promise<{ parent: FileSystemDirectoryHandle; name: string }> {
  const names = splitPath(uri);
  const name = names.pop() ?? '';
  return { parent: await walk(names, false), name };
}

/** Reads a file of this module, a blob URL or a web URL. */
export async function readBlob(uri: string): Promise<Blob> {
  if (!uri.startsWith(BROWSER_FILES)) return (await fetch(uri)).blob();
  const { parent, name } = await locate(uri);
  return (await parent.getFileHandle(name)).getFile();
}

export function getFileName(uri: string): string {
  const name = uri.split('/').pop() || 'file';
  // Only web URLs are percent-encoded. In the name of a stored file, "%" is a normal character.
  return uri.startsWith(BROWSER_FILES) ? name : decodeURIComponent(name);
}

/** Returns a blob URL. It is revoked after a minute, when a new tab or a download has read it. */
export function createTemporaryUrl(content: Blob): string {
  const address = URL.createObjectURL(content);
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return address;
}

/** Downloads the file. */
export function saveFile(content: Blob, name: string): void {
  Object.assign(document.createElement('a'), { href: createTemporaryUrl(content), download: name }).click();
}
