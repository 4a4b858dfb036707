/*
 * Shows the live picture of the front camera, with the caller's placeholder until the camera
 * reports that it is ready. A mount error removes the camera view and leaves the placeholder.
 */
import { CameraView } from 'expo-camera';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FrontCameraProps } from './types';

export type { FrontCameraProps } from './types';

/** The person as the front camera sees him or her. Nothing is recorded. */
export const FrontCamera = ({ waiting, style }: FrontCameraProps) => {
  // While it is 'coming', both are rendered: the camera must be mounted to report anything.
  const [picture, setPicture] = useState<'coming' | 'here' | 'missing'>('coming');
  return (
    <View style={style}>
      {picture !== 'missing' && (
        <CameraView
          facing="front"
          mute
          onCameraReady={() => setPicture('here')}
          onMountError={() => setPicture('missing')}
          style={StyleSheet.absoluteFill}
        />
      )}
      {picture !== 'here' && waiting}
    </View>
  );
};
