/*
 * Shows a window about a refused permission, driven wholly by the store: whoever sets the open
 * flag and the texts there brings it up. Pressing outside and declining run the same `close`,
 * while the other button calls `links.openSettings`.
 */
import { Buttons } from '@/components/Buttons';
import { STYLES } from '@/constants/styles';
import { links } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalAccessPermission, setModalAccessPermission } from '@/store/modal';
import { Notice, Pair } from './Notice';
import { CardWindow } from './Window';

/** Leads to the system settings, where alone a refused permission can be given again. */
export const AccessPermission = () => {
  const { isOpen, title, description } = useAppSelector(modalAccessPermission);
  const dispatch = useAppDispatch();
  // Clears the texts together with the flag, so the next opening can't start with the old ones.
  const close = () => dispatch(setModalAccessPermission({ isOpen: false, title: '', description: '' }));
  return (
    <CardWindow isOpen={isOpen} onPressOutside={close} style={{ minHeight: STYLES.DIMENSIONS_HEIGHT * 0.2 }}>
      <Notice title={title} titleStyle={{ color: STYLES.GRAY.DARK_SHADE }} description={description} />
      <Pair
        left={<Buttons.OutlineButton title="common.button.dontAllow" onPress={close} />}
        right={<Buttons.DefaultButton title="common.button.ok" onPress={links.openSettings} />}
      />
    </CardWindow>
  );
};
