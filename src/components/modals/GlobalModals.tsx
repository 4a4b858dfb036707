import { Modal } from '.';
import { WindowHost } from './Window';

/** Members that may navigate: they stand inside the navigation container, after the screens. */
export const ModalsInside = () => (
  <>
    <Modal.Alert />
    <Modal.Favorite />
    <Modal.SavePicture />
    <Modal.Guest />
    <Modal.Logout />
    <Modal.Result />
    <Modal.AccessPermission />
    <Modal.Search />
  </>
);

/** Members that never navigate, above all else. */
export const ModalsOutside = () => (
  <>
    <Modal.Contact />
    <Modal.Loading />
    <Modal.ErrorText />
    <WindowHost />
  </>
);
