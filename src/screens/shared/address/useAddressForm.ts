import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { phoneOf } from '@/components/Inputs/mask';
import { useRequest } from '@/hooks/useRequest';
import type { AddressStack } from '@/screens/profile/params';
import { doOnce, isThere } from '@/services/doOnce';
import type { Id, Profile } from '@/services/types/core';
import type { Address, AddressBody } from '@/services/types/profile';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { closeModalDeleteAddress } from '@/store/modal';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { regexPhoneToCall } from '@/utils/patterns';
import { type ChosenPlace, placeOf } from './place';

export interface AddressFormProps {
  stack: AddressStack;
  /** The address to change; with `is_add_address`, what is known of a new one. */
  data?: Address | Profile;
  is_add_address?: boolean;
}

/** Above a field, so that its label is seen too. */
const ROOM = 12;

interface Entries {
  firstname: string;
  lastname: string;
  address: string;
  mobile_no: string;
  is_default: boolean;
  is_delivery_address: boolean;
}

const TEXT_FIELDS = ['firstname', 'lastname', 'address', 'mobile_no'] as const;
type TextField = (typeof TEXT_FIELDS)[number];
type Field = TextField | 'place';

/** In the order of the form. Each problem is told by what is asked for. */
const PROBLEMS: Record<Field, string> = {
  firstname: 'myProfile.addressForm.firstNamePH',
  lastname: 'myProfile.addressForm.lastNamePH',
  place: 'myProfile.addressForm.addressPH',
  address: 'myProfile.addressForm.addressDetailPH',
  mobile_no: 'myProfile.addressForm.phoneNumberPH',
};

type Marks = Pick<Entries, 'is_default' | 'is_delivery_address'>;

/** When one mark of the main address changes, the server wants to hear nothing of the other that stays. */
export const marksToSend = (record: Partial<Marks> | undefined, now: Marks): Partial<Marks> => {
  if (!record?.is_default) return now;
  const changes = (mark: keyof Marks) => !!record[mark] !== now[mark];
  const stays = (mark: keyof Marks) => now[mark] && !changes(mark);
  return {
    ...(!(stays('is_default') && changes('is_delivery_address')) && { is_default: now.is_default }),
    ...(!(stays('is_delivery_address') && changes('is_default')) && {
      is_delivery_address: now.is_delivery_address,
    }),
  };
};

export const useAddressForm = ({ stack, data, is_add_address }: AddressFormProps) => {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const request = useRequest();
  const { profile } = useAppSelector(userState).user;
  const known = (data ?? {}) as Partial<Address>;
  const edited = data && !is_add_address ? (data as Address) : undefined;

  const [initial] = useState((): Entries => {
    // Pictures on a disc go to the patient unless somebody else is named.
    const names = stack === 'myImage' && !edited ? profile : known;
    return {
      firstname: names?.firstname ?? '',
      lastname: names?.lastname ?? '',
      address: known.address ?? '',
      mobile_no: phoneOf(known.mobile_no ?? ''),
      is_default: !!known.is_default,
      is_delivery_address: !!known.is_delivery_address,
    };
  });
  const [entries, setEntries] = useState(initial);
  const [picked, pick] = useState<ChosenPlace & { postcode: { id: Id } }>();
  const [isTold, setTold] = useState(false);
  const scrollRef = useRef<Pick<ScrollView, 'scrollTo'>>(null);
  const tops = useRef<Partial<Record<Field, number>>>({});

  const place = picked ?? (known.postcode ? placeOf(known.postcode) : undefined);
  const isMissing = (field: Field): boolean => {
    if (field === 'place') return !place;
    return field === 'mobile_no' ? !regexPhoneToCall.test(entries.mobile_no) : !entries[field].trim();
  };
  const missing = (Object.keys(PROBLEMS) as Field[]).find(isMissing);
  const errorOf = (field: Field): string | false => {
    if (!isTold || !isMissing(field)) return false;
    return field === 'mobile_no' && entries.mobile_no ? 'app.phoneToCall' : PROBLEMS[field];
  };
  const change = (some: Partial<Entries>) => setEntries((before) => ({ ...before, ...some }));

  const leaveAfter = async (
    call: () => Promise<{ success: boolean }>,
    title = 'common.savedSuccessfully',
    unsure?: string,
  ) => {
    const reply = await request(call, { unsure, done: { title } });
    if (reply?.success) navigation.goBack();
  };

  const handleSubmitData = () => {
    const { is_default, is_delivery_address, ...texts } = entries;
    const body: AddressBody = {
      ...texts,
      ...(picked && { postcode_id: picked.postcode.id }),
      ...marksToSend(edited, { is_default, is_delivery_address }),
    };
    if (edited) return leaveAfter(() => userService.UPDATE_MY_ADDRESS(edited.id, body));
    return leaveAfter(() =>
      doOnce<unknown>({
        of: ['address', body],
        send: () => userService.POST_MY_ADDRESS(body),
        look: isThere(
          userService.GET_MY_ADDRESS,
          (one) => one.postcode?.id === body.postcode_id && TEXT_FIELDS.every((field) => one[field] === texts[field]),
        ),
      }),
    );
  };

  return {
    entries,
    change,
    place,
    pick,
    errorOf,
    field: (name: TextField) => ({
      value: entries[name],
      onChangeText: (text: string) => change({ [name]: text }),
      error: errorOf(name),
    }),
    /** A receipt is made out to the person; what is not known yet can be filled in. */
    isLocked: (name: 'firstname' | 'lastname') => stack === 'payment' && !!initial[name].trim(),
    isNew: !edited,
    isComplete: !missing,
    scrollRef,
    topOf:
      (field: Field) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        tops.current[field] = nativeEvent.layout.y;
      },
    /** Tells what is missing, and shows the first of it. */
    tellMissing: () => {
      setTold(true);
      if (missing) scrollRef.current?.scrollTo({ y: Math.max(0, (tops.current[missing] ?? 0) - ROOM) });
    },
    handleSubmitData,
    SubmitDelete: () => {
      dispatch(closeModalDeleteAddress());
      return (
        edited &&
        leaveAfter(() => userService.DELETE_MY_ADDRESS(edited.id), 'app.done.addressDeleted', 'app.unsure.deleted')
      );
    },
  };
};
