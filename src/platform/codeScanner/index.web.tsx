/*
 * Reads QR codes with the browser's own detector, from a chosen picture or from the live camera.
 * Both ways go through read, which finds nothing where the browser has no detector. CodeCamera
 * opens the stream once, when it mounts, then looks at the video again and again and reports the
 * first code of each look. Unmounting ends the loop and turns the camera off.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { chooseFile } from '../chooseFile';
import type { CodeCameraProps, CodeScanner } from './types';

export type { CodeCameraProps, CodeScanner, Scanned } from './types';

interface Detector {
  detect(picture: ImageBitmapSource): Promise<{ rawValue: string }[]>;
}

/** Some browsers read codes by themselves; the others would need a decoder from somebody else's server. */
const { BarcodeDetector } = globalThis as { BarcodeDetector?: new (options: { formats: string[] }) => Detector };

const read = async (picture: ImageBitmapSource): Promise<string[]> => {
  if (!BarcodeDetector) return [];
  return (await new BarcodeDetector({ formats: ['qr_code'] }).detect(picture)).map(({ rawValue }) => rawValue);
};

export const codeScanner: CodeScanner = {
  isAvailable: !!BarcodeDetector,
  async fromGallery() {
    if (!BarcodeDetector) return { outcome: 'unavailable' };
    try {
      const file = await chooseFile();
      if (!file) return { outcome: 'cancelled' };
      return { outcome: 'done', codes: await read(await createImageBitmap(file)) };
    } catch {
      return { outcome: 'unavailable' };
    }
  },
};

const PAUSE_MS = 300;

/** The picture of the camera, at the back where there is one. */
export const CodeCamera = ({ onCode, style }: CodeCameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  // The loop is started only once and would keep calling the first render's callback; through the
  // ref it reaches the latest one.
  const hear = useRef(onCode);
  useEffect(() => {
    hear.current = onCode;
  });

  useEffect(() => {
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;

    const look = async () => {
      // A look that fails counts as one without a code, so the loop goes on.
      const [code] = await read(video.current!).catch(() => []);
      // The cleanup may have run during the look; a timer set now would never be cleared.
      if (isOver) return;
      if (code) hear.current(code);
      // Set only after a look has ended, so that slow looks never overlap.
      timer = setTimeout(look, PAUSE_MS);
    };
    const stop = () => stream?.getTracks().forEach((track) => track.stop());

    void navigator.mediaDevices
      .getUserMedia({ video: { facingMode: 'environment' } })
      .then(async (opened) => {
        stream = opened;
        // If the screen closed while the browser was asking, the cleanup had no stream to stop
        // yet.
        if (isOver) return stop();
        video.current!.srcObject = stream;
        await video.current!.play();
        return look();
      })
      .catch(() => undefined);

    return () => {
      isOver = true;
      clearTimeout(timer);
      stop();
    };
  }, []);

  return (
    <View style={style}>
      <video ref={video} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
};
