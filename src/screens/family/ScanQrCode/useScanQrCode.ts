import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { codeScanner } from '@/platform/codeScanner';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { CODE_LENGTH } from '../invitation';

const { ADD_RELATIONS, SCAN_ERROR } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;

export const useScanQrCode = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const [isAllowed, setAllowed] = useState(false);
  /** The camera reports a code many times while it is in sight. */
  const isDecided = useRef(false);

  const askForCamera = useCallback(async () => {
    if (!codeScanner.isAvailable) return;
    const isGranted = (await permissions.check('camera')) === 'granted';
    setAllowed(isGranted || (await permissions.request('camera')) === 'granted');
  }, []);

  useFocusEffect(
    useCallback(() => {
      isDecided.current = false;
      void askForCamera();
      // Back from the system's settings. Asking here would open the question again and again.
      const subscription = AppState.addEventListener('change', async (state) => {
        if (state === 'active' && (await permissions.check('camera')) === 'granted') setAllowed(true);
      });
      return () => subscription.remove();
    }, [askForCamera]),
  );

  const decide = (code: string) => {
    isDecided.current = true;
    if (code.length === CODE_LENGTH) {
      navigate(ADD_RELATIONS, { codeInvite: code, formAddCaregiver: false, selectRelation: null });
    } else {
      navigate(SCAN_ERROR, {
        title: 'myFamily.inviteQrInvalid',
        subTitle: 'myFamily.plsGetNewInviteCode',
        type: 'error',
        errorCode: null,
      });
    }
  };

  return {
    canScan: codeScanner.isAvailable,
    isCameraOn: isAllowed && isFocused,
    isAllowed,
    getScanQrCode: (text: string) => {
      const code = text.trim();
      if (code && !isDecided.current) decide(code);
    },
    handleUploadQrCode: async () => {
      const scanned = await codeScanner.fromGallery();
      if (scanned.outcome === 'done') decide(scanned.codes[0]?.trim() ?? '');
      else if (scanned.outcome === 'unavailable') {
        dispatch(tellFailure({ description: 'myFamily.inputCode8digit' }));
      }
    },
    /** A browser has no such settings to open, but asks again. */
    openSettings: async () => {
      if ((await links.openSettings()) !== 'done') await askForCamera();
    },
  };
};
