import { AccessPermission } from './AccessPermission';
import { BottomSheet } from './BottomSheet';
import { Contact } from './Contact';
import { ErrorText } from './ErrorText';
import { Guest, Search } from './Guest';
import { Loading } from './Loading';
import { Logout } from './Logout';
import { Result } from './Result';
import { Alert, Favorite, SavePicture } from './Toasts';

/**
 * The app's modals and bottom sheets. Most are mounted once, by the root view, and follow the modal slice.
 * Here is what may show at any moment; what is large or rare comes with its first use.
 */
export const Modal = {
  BottomSheet,
  Loading,
  Guest,
  Logout,
  Contact,
  Result,
  ErrorText,
  Favorite,
  SavePicture,
  Alert,
  AccessPermission,
  Search,
} as const;
