import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Outcome } from '../outcome';

export interface Capture {
  /**
   * Takes a picture of a view and puts it among the person's photos; a browser downloads it. The view needs
   * `collapsable={false}`, or Android may not have drawn it on its own. It never rejects.
   */
  savePicture(view: RefObject<View | null>, name: string): Promise<Outcome>;
}
