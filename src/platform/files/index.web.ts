/*
 * Fetches the file into memory as a Blob, counting its bytes on the way, then clicks a temporary
 * link so that the browser stores it under the name fileName makes. A failed answer or a thrown
 * error ends as "unavailable", not as a rejection.
 */
import { fileName } from './fileName';
import type { Files, SaveRequest } from './types';

export type { Files, SaveRequest } from './types';

const read = (reply: Response, onProgress?: SaveRequest['onProgress']): Promise<Blob> => {
  const total = Number(reply.headers.get('content-length'));
  // Number(null) is 0, so a missing length ends here too: without a total no share can be told.
  // Otherwise 50 bytes of 200 report 0.25.
  if (!reply.body || !total || !onProgress) return reply.blob();
  let received = 0;
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(part, rest) {
      received += part.length;
      // A packed answer grows when it is unpacked.
      onProgress(Math.min(received / total, 1));
      rest.enqueue(part);
    },
  });
  return new Response(reply.body.pipeThrough(counter)).blob();
};

export const files: Files = {
  async save(request) {
    try {
      const reply = await fetch(request.address);
      if (!reply.ok) return 'unavailable';
      // The new Blob carries the requested type, whatever the server declared.
      const content = new Blob([await read(reply, request.onProgress)], { type: request.type });
      const { base, ending } = fileName(request);
      const link = Object.assign(document.createElement('a'), {
        href: URL.createObjectURL(content),
        download: `${base}.${ending}`,
      });
      link.click();
      // Some browsers read the content only after the click.
      setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
      return 'done';
    } catch {
      return 'unavailable';
    }
  },
};
