import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { FrontCameraProps } from './types';

export type { FrontCameraProps } from './types';

const stop = (stream?: MediaStream) => stream?.getTracks().forEach((track) => track.stop());

/** The person as the front camera sees him or her. Nothing is recorded. */
export const FrontCamera = ({ waiting, style }: FrontCameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasPicture, setPicture] = useState(false);

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isGone = false;
    const start = async () => {
      try {
        stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } });
        // The screen closed while the browser was asking.
        if (isGone || !video.current) return stop(stream);
        video.current.srcObject = stream;
        setPicture(true);
      } catch {
        // No camera, or no leave to use it.
      }
    };
    void start();
    return () => {
      isGone = true;
      stop(stream);
    };
  }, []);

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        style={{
          display: hasPicture ? 'block' : 'none',
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          // As in a mirror.
          transform: 'scaleX(-1)',
        }}
      />
      {!hasPicture && waiting}
    </View>
  );
};
