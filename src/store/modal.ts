import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { StyleProp, TextStyle } from 'react-native';
import type { Id } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import type { Root } from './root';

export interface ResultModal {
  isOpen: boolean;
  type?: 'success' | 'fail';
  title?: string;
  des?: string;
  buttonSection?: boolean;
  buttonConfirmText?: string;
  onPress?: () => void;
  customStyleTitle?: StyleProp<TextStyle>;
  customStylesubTitle?: StyleProp<TextStyle>;
  onChangeBackdrop?: () => void;
}
type News = Omit<ResultModal, 'customStyleTitle' | 'customStylesubTitle'>;

export interface ErrorTextModal {
  isOpen: boolean;
  title: string;
  description: string;
  /** Runs after the person has dismissed the modal. */
  isGoBack?: () => void;
}

export interface FavModal {
  isOpen: boolean;
  isFav?: boolean;
}

export interface SavePicModal {
  isOpen: boolean;
  isSuccess?: boolean;
  isIcons?: boolean;
}

export interface AlertModal {
  isOpen: boolean;
  text?: string;
}

export interface AccessPermissionModal {
  isOpen: boolean;
  title?: string;
  description?: string;
}

export interface DeleteMemberModal {
  isOpen: boolean;
  isSuccess?: boolean;
  giverId?: Id;
  memberId?: Id;
}

export interface LineOAModal {
  isOpen: boolean;
  lineOALink?: string;
}

export interface MemberModal {
  isOpen?: boolean | '';
  memberList?: Member[] | '';
  selectMember?: Member | '';
}

/** Another one each time it opens: the sheet may still stand open beneath what a message has opened. */
type Opening = object | false;

const initialState = {
  isOpen: false,
  isOpenLoading: false,
  /** Who needs the loading modal: the key of a screen for each need, or nothing for the app itself. */
  loadingFor: [] as string[],
  isOpenSeeMore: false,
  isOpenGuest: false,
  isOpenLogout: false,
  isOpenPinMyHealth: false,
  /** What waits for the PIN. */
  pinFirst: undefined as (() => unknown) | undefined,
  isOpenDoctorProfile: false as Opening,
  isOpenDeleteAccount: false,
  isOpenPinDeleteAccount: false,
  isOpenContact: false as Opening,
  isOpenCDRequest: false,
  isOpenDeleteAddress: false,
  isOpenSelectAddress: false,
  isOpenComingSoon: false,
  isOpenDisConnectAccount: false,
  isOpenReasonDeleteAccount: false,
  isOpenLogoutAllDevices: false,
  isOpenSearch: false,
  isOpenPaymentSlipLanguage: false as Opening,
  isOpenResult: { isOpen: false, type: 'success', title: '', des: '' } as ResultModal,
  /** What nobody on the screen in front waits for, until it has been read. */
  news: [] as News[],
  isOpenErrorText: { isOpen: false, title: '', description: '' } as ErrorTextModal,
  isOpenFav: { isOpen: false, isFav: false } as FavModal,
  isOpenSavePic: { isOpen: false, isSuccess: false } as SavePicModal,
  isModalAlert: { text: '', isOpen: false } as AlertModal,
  isModalAccessPermission: { title: '', description: '', isOpen: false } as AccessPermissionModal,
  isDeleteMember: { isOpen: false, isSuccess: false, giverId: '', memberId: '' } as DeleteMemberModal,
  isOpenLineOA: { isOpen: false } as LineOAModal,
  isOpenMember: { isOpen: '', memberList: '', selectMember: '' } as MemberModal,
};

export type ModalState = typeof initialState;

const modal = createSlice({
  name: 'modal',
  initialState,
  reducers: {
    openModal: (state) => {
      state.isOpen = true;
    },
    closeModal: (state) => {
      state.isOpen = false;
    },
    openModalLoading: (state, { payload: screen = '' }: PayloadAction<string | undefined>) => {
      state.loadingFor.push(screen);
      state.isOpenLoading = true;
    },
    /** Who is done first does not uncover the others. */
    closeModalLoading: (state, { payload: screen = '' }: PayloadAction<string | undefined>) => {
      const need = state.loadingFor.indexOf(screen);
      if (need >= 0) state.loadingFor.splice(need, 1);
      state.isOpenLoading = state.loadingFor.length > 0;
    },
    openModalSeeMore: (state) => {
      state.isOpenSeeMore = true;
    },
    closeModalSeeMore: (state) => {
      state.isOpenSeeMore = false;
    },
    openModalGuest: (state) => {
      state.isOpenGuest = true;
    },
    closeModalGuest: (state) => {
      state.isOpenGuest = false;
    },
    openModalLogout: (state) => {
      state.isOpenLogout = true;
    },
    closeModalLogout: (state) => {
      state.isOpenLogout = false;
    },
    openModalPinMyHealth: (state) => {
      state.isOpenPinMyHealth = true;
    },
    closeModalPinMyHealth: (state) => {
      state.isOpenPinMyHealth = false;
    },
    openModalPinFirst: (state, { payload }: PayloadAction<() => unknown>) => {
      state.pinFirst = payload;
    },
    closeModalPinFirst: (state) => {
      state.pinFirst = undefined;
    },
    openModalDoctorProfile: (state) => {
      state.isOpenDoctorProfile = {};
    },
    closeModalDoctorProfile: (state) => {
      state.isOpenDoctorProfile = false;
    },
    openModalDeleteAccount: (state) => {
      state.isOpenDeleteAccount = true;
    },
    closeModalDeleteAccount: (state) => {
      state.isOpenDeleteAccount = false;
    },
    openModalPinDeleteAccount: (state) => {
      state.isOpenPinDeleteAccount = true;
    },
    closeModalPinDeleteAccount: (state) => {
      state.isOpenPinDeleteAccount = false;
    },
    openModalContact: (state) => {
      state.isOpenContact = {};
    },
    closeModalContact: (state) => {
      state.isOpenContact = false;
    },
    openModalCDRequest: (state) => {
      state.isOpenCDRequest = true;
    },
    closeModalCDRequest: (state) => {
      state.isOpenCDRequest = false;
    },
    openModalDeleteAddress: (state) => {
      state.isOpenDeleteAddress = true;
    },
    closeModalDeleteAddress: (state) => {
      state.isOpenDeleteAddress = false;
    },
    openModalSelectAddress: (state) => {
      state.isOpenSelectAddress = true;
    },
    closeModalSelectAddress: (state) => {
      state.isOpenSelectAddress = false;
    },
    openModalComingSoon: (state) => {
      state.isOpenComingSoon = true;
    },
    closeModalComingSoon: (state) => {
      state.isOpenComingSoon = false;
    },
    openModalDisConnectAccount: (state) => {
      state.isOpenDisConnectAccount = true;
    },
    closeModalDisConnectAccount: (state) => {
      state.isOpenDisConnectAccount = false;
    },
    openModalReasonDeleteAccount: (state) => {
      state.isOpenReasonDeleteAccount = true;
    },
    closeModalReasonDeleteAccount: (state) => {
      state.isOpenReasonDeleteAccount = false;
    },
    openModalLogoutAllDevices: (state) => {
      state.isOpenLogoutAllDevices = true;
    },
    closeModalLogoutAllDevices: (state) => {
      state.isOpenLogoutAllDevices = false;
    },
    openModalSearch: (state) => {
      state.isOpenSearch = true;
    },
    closeModalSearch: (state) => {
      state.isOpenSearch = false;
    },
    openModalPaymentSlipLanguage: (state) => {
      state.isOpenPaymentSlipLanguage = {};
    },
    closeModalPaymentSlipLanguage: (state) => {
      state.isOpenPaymentSlipLanguage = false;
    },
    setModalResult: (state, { payload }: PayloadAction<ResultModal>) => {
      const { title, des } = state.isOpenResult;
      const news = payload.isOpen ? state.news : state.news.filter((one) => one.title !== title || one.des !== des);
      return { ...state, isOpenResult: payload, news };
    },
    /** Nobody has closed it: what is news is told again. */
    loseModalResult: (state) => ({ ...state, isOpenResult: initialState.isOpenResult }),
    tellNews: (state, { payload }: PayloadAction<Omit<News, 'isOpen'>>) => {
      const told = { isOpen: true, ...payload };
      const { isOpenResult: shown, news } = state;
      return { ...state, isOpenResult: shown.isOpen ? shown : told, news: [...news, told] };
    },
    setModalErrorText: (state, { payload }: PayloadAction<ErrorTextModal>) => ({ ...state, isOpenErrorText: payload }),
    setModalFav: (state, { payload }: PayloadAction<FavModal>) => ({ ...state, isOpenFav: payload }),
    setModalSavePic: (state, { payload }: PayloadAction<SavePicModal>) => ({ ...state, isOpenSavePic: payload }),
    setModalAlert: (state, { payload }: PayloadAction<AlertModal>) => ({ ...state, isModalAlert: payload }),
    setModalAccessPermission: (state, { payload }: PayloadAction<AccessPermissionModal>) => ({
      ...state,
      isModalAccessPermission: payload,
    }),
    setModalDeleteMember: (state, { payload }: PayloadAction<DeleteMemberModal>) => ({
      ...state,
      isDeleteMember: payload,
    }),
    setModalLineOA: (state, { payload }: PayloadAction<LineOAModal>) => ({ ...state, isOpenLineOA: payload }),
    setModalMember: (state, { payload }: PayloadAction<MemberModal>) => ({ ...state, isOpenMember: payload }),
    resetAllModal: () => initialState,
  },
});

export const {
  openModal,
  closeModal,
  openModalLoading,
  closeModalLoading,
  openModalSeeMore,
  closeModalSeeMore,
  openModalGuest,
  closeModalGuest,
  openModalLogout,
  closeModalLogout,
  openModalPinMyHealth,
  closeModalPinMyHealth,
  openModalPinFirst,
  closeModalPinFirst,
  openModalDoctorProfile,
  closeModalDoctorProfile,
  openModalDeleteAccount,
  closeModalDeleteAccount,
  openModalPinDeleteAccount,
  closeModalPinDeleteAccount,
  openModalContact,
  closeModalContact,
  openModalCDRequest,
  closeModalCDRequest,
  openModalDeleteAddress,
  closeModalDeleteAddress,
  openModalSelectAddress,
  closeModalSelectAddress,
  openModalComingSoon,
  closeModalComingSoon,
  openModalDisConnectAccount,
  closeModalDisConnectAccount,
  openModalReasonDeleteAccount,
  closeModalReasonDeleteAccount,
  openModalLogoutAllDevices,
  closeModalLogoutAllDevices,
  openModalSearch,
  closeModalSearch,
  openModalPaymentSlipLanguage,
  closeModalPaymentSlipLanguage,
  setModalResult,
  loseModalResult,
  tellNews,
  setModalErrorText,
  setModalFav,
  setModalSavePic,
  setModalAlert,
  setModalAccessPermission,
  setModalDeleteMember,
  setModalLineOA,
  setModalMember,
  resetAllModal,
} = modal.actions;

/** A failure, told on a card above the screen. */
export const tellFailure = ({
  title = 'common.error.exception',
  description = 'common.error.tryAgain',
  isGoBack,
}: Partial<Omit<ErrorTextModal, 'isOpen'>> = {}) => setModalErrorText({ isOpen: true, title, description, isGoBack });

type RootState = Root<'modal', ReturnType<typeof modal.reducer>>;

const state = (root: RootState): ModalState => root.rootReducer.modal;

export const selectModal = (root: RootState) => state(root).isOpen;
export const modalLoading = (root: RootState) => state(root).isOpenLoading;
export const loadingFor = (root: RootState) => state(root).loadingFor;
export const modalSeeMore = (root: RootState) => state(root).isOpenSeeMore;
export const modalGuest = (root: RootState) => state(root).isOpenGuest;
export const modalLogout = (root: RootState) => state(root).isOpenLogout;
export const modalPinMyHealth = (root: RootState) => state(root).isOpenPinMyHealth;
export const modalPinFirst = (root: RootState) => state(root).pinFirst;
export const modalDoctorProfile = (root: RootState) => state(root).isOpenDoctorProfile;
export const modalDeleteAccount = (root: RootState) => state(root).isOpenDeleteAccount;
export const modalPinDeleteAccount = (root: RootState) => state(root).isOpenPinDeleteAccount;
export const modalContact = (root: RootState) => state(root).isOpenContact;
export const modalCDRequest = (root: RootState) => state(root).isOpenCDRequest;
export const modalDeleteAddress = (root: RootState) => state(root).isOpenDeleteAddress;
export const modelSelectAddress = (root: RootState) => state(root).isOpenSelectAddress;
export const modalComingSoon = (root: RootState) => state(root).isOpenComingSoon;
export const modalDisConnectAccount = (root: RootState) => state(root).isOpenDisConnectAccount;
export const modalReasonDeleteAccount = (root: RootState) => state(root).isOpenReasonDeleteAccount;
export const modelLogoutAllDevices = (root: RootState) => state(root).isOpenLogoutAllDevices;
export const modalSearch = (root: RootState) => state(root).isOpenSearch;
export const modalPaymentSlipLanguage = (root: RootState) => state(root).isOpenPaymentSlipLanguage;
export const modalResult = (root: RootState) => state(root).isOpenResult;
export const modalNews = (root: RootState) => state(root).news;
export const modalError = (root: RootState) => state(root).isOpenErrorText;
export const modalFav = (root: RootState) => state(root).isOpenFav;
export const modalSavePic = (root: RootState) => state(root).isOpenSavePic;
export const modalAlert = (root: RootState) => state(root).isModalAlert;
export const modalAccessPermission = (root: RootState) => state(root).isModalAccessPermission;
export const modalDeleteMember = (root: RootState) => state(root).isDeleteMember;
export const modalLineOA = (root: RootState) => state(root).isOpenLineOA;
export const modalMember = (root: RootState) => state(root).isOpenMember;

export default modal.reducer;
