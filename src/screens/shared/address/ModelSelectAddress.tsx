import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Window } from '@/components/modals/Window';
import { TabBar } from '@/components/Tabs/TabBar';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Place, Postcode } from '@/services/types/profile';
import { useAppDispatch, useAppSelector } from '@/store';
import { closeModalSelectAddress, modelSelectAddress } from '@/store/modal';
import { textOf } from '@/utils/textOf';
import { PlaceLevelList } from './PlaceLevelList';
import { usePlaces } from './usePlaces';

const { BLUE, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end', backgroundColor: '#00000066' },
  sheet: {
    height: '90%',
    backgroundColor: WHITE.WHITE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingTop: 12, paddingBottom: 4 },
  title: { flex: 1 },
  close: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20 },
});

/** A postcode with the levels that led to it. */
export interface PickedPlace {
  province: Place;
  amphoe: Place;
  tambon: Place;
  postcode: Postcode;
}

const LEVELS = ['province', 'amphoe', 'tambon', 'postcode'] as const;
type Level = (typeof LEVELS)[number];

const TITLES: Record<Level, string> = {
  province: 'myProfile.addressForm.province',
  amphoe: 'myProfile.addressForm.amphoe',
  tambon: 'myProfile.addressForm.tambon',
  postcode: 'myProfile.addressForm.postcode',
};

const Levels = ({ onPick }: { onPick: (place: PickedPlace) => void }) => {
  const { language } = useText();
  const [open, setOpen] = useState<Level>('province');
  const [chosen, setChosen] = useState<Partial<PickedPlace>>({});
  const { province, amphoe, tambon } = chosen;
  const places = usePlaces(chosen);

  const isReady: Record<Level, boolean> = { province: true, amphoe: !!province, tambon: !!amphoe, postcode: !!tambon };
  const goOn = (next: Level, places: Partial<PickedPlace>) => {
    setChosen(places);
    setOpen(next);
  };
  const labelOf = (place: Place) => textOf(place, 'name', language);

  return (
    <>
      <TabBar
        tabs={LEVELS.map((level) => ({ key: level, title: TITLES[level], disabled: !isReady[level] }))}
        open={LEVELS.indexOf(open)}
        onOpen={(level) => setOpen(level as Level)}
      />
      <PlaceLevelList
        list={places.provinces}
        labelOf={labelOf}
        chosenId={province?.id}
        onChoose={(place) => goOn('amphoe', { province: place })}
        isShown={open === 'province'}
      />
      {province && (
        <PlaceLevelList
          key={`amphoe ${province.id}`}
          list={places.amphoes}
          labelOf={labelOf}
          chosenId={amphoe?.id}
          onChoose={(place) => goOn('tambon', { province, amphoe: place })}
          isShown={open === 'amphoe'}
        />
      )}
      {province && amphoe && (
        <PlaceLevelList
          key={`tambon ${amphoe.id}`}
          list={places.tambons}
          labelOf={labelOf}
          chosenId={tambon?.id}
          onChoose={(place) => goOn('postcode', { province, amphoe, tambon: place })}
          isShown={open === 'tambon'}
        />
      )}
      {province && amphoe && tambon && (
        <PlaceLevelList
          key={`postcode ${tambon.id}`}
          list={places.postcodes}
          labelOf={({ name }: Postcode) => name}
          onChoose={(postcode) => onPick({ province, amphoe, tambon, postcode })}
          isShown={open === 'postcode'}
        />
      )}
    </>
  );
};

/** Leads from the province down to the postcode. Nothing counts before a postcode is chosen. */
export const ModelSelectAddress = ({ onPick }: { onPick: (place: PickedPlace) => void }) => {
  const isOpen = useAppSelector(modelSelectAddress);
  const dispatch = useAppDispatch();
  const { t } = useText();
  const close = () => void dispatch(closeModalSelectAddress());
  return (
    <Window isOpen={isOpen} onBack={close} style={styles.window}>
      <Press
        dim={1}
        style={StyleSheet.absoluteFill}
        onPress={close}
        aria-label={t('common.button.close')}
        testID="outside"
      />
      <View style={styles.sheet}>
        <View style={styles.top}>
          <Typography.Heading title="myProfile.addressForm.selectAddress" customStyle={styles.title} />
          <Press onPress={close} style={styles.close}>
            <Typography.Default title="common.button.close" size={SIZE.S21} color={BLUE.CERULEAN} />
          </Press>
        </View>
        <Levels
          onPick={(place) => {
            onPick(place);
            close();
          }}
        />
      </View>
    </Window>
  );
};
