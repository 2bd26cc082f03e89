/*
 * Sends real multipart uploads to a running sandbox and checks the records and bytes that come
 * back. Both tests share one sandbox and one signed-in user, and there is no reset between them,
 * so they work only with the ids of their own uploads.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { FileResponse } from '@/api/files/FilesApi';

import { users } from '../data/users';
import { type RunningSandbox, startSandbox } from '../server';
import { signInAs, START_TIMEOUT_MS } from '../testing';

let sandbox: RunningSandbox;
let headers: Record<string, string>;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  headers = await signInAs(sandbox, users[0]!);
}, START_TIMEOUT_MS);
afterAll(() => sandbox.close());

async function upload(content: BlobPart, type: string): Promise<FileResponse> {
  const body = new FormData();
  body.append('path', 'community_posts');
  body.append('file', new File([content], 'file', { type }));
  // No content type is set here, because `fetch` derives it from the form together with the
  // multipart boundary.
  const response = await fetch(`${sandbox.url}/files/v1/files`, { method: 'POST', headers, body });
  expect(response.status).toBe(200);
  return (await response.json()) as FileResponse;
}

it('stores uploads and reads the size of pictures', async () => {
  const icon = readFileSync(join(__dirname, '../../app/assets/images/app/favicon.png'));
  const { fullUrl, image, video } = await upload(new Uint8Array(icon), 'image/png');
  // In a PNG the width starts at byte 16, after the 8-byte signature and the length and type of
  // the first chunk (4 bytes each). The height follows at byte 20.
  expect(image).toMatchObject({ width: icon.readUInt32BE(16), height: icon.readUInt32BE(20) });
  expect(video).toBeNull();
  const response = await fetch(fullUrl);
  expect(response.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await response.arrayBuffer()).equals(icon)).toBe(true);
});

it('returns the preview picture of a video', async () => {
  // The shortest JPEG with a size (9 × 16): start marker and frame header.
  const still = await upload(
    new Uint8Array([0xff, 0xd8, 0xff, 0xc0, 0, 8, 8, 0, 16, 0, 9, 0, 0]),
    'image/jpeg',
  );
  // The frame header stores the height (0, 16) before the width (0, 9).
  expect(still.image).toMatchObject({ width: 9, height: 16 });
  // The content is plain text: the declared type alone makes it a video.
  const video = await upload('moving', 'video/mp4');
  expect(video).toMatchObject({ image: null, video: { fullUrlOriginal: video.fullUrl, preview: null } });

  const setPreview = (previewId: string) =>
    fetch(`${sandbox.url}/videos/v1/videos/${video.id}/preview`, {
      method: 'PATCH',
      headers: { ...headers, 'content-type': 'application/json' },
      body: JSON.stringify({ previewId }),
    });
  expect((await setPreview(still.id)).status).toBe(204);
  // A video cannot serve as a preview, even though its id belongs to an existing upload.
  expect((await setPreview(video.id)).status).toBe(400);
});
