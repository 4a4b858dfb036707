import { BottomSheet } from './BottomSheet';
import { Loading } from './Loading';

/** The app's modals and bottom sheets. Most are mounted once, by the root view, and follow the modal slice. */
export const Modal = {
  BottomSheet,
  Loading,
} as const;
