import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, Path } from 'react-native-svg';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES, tileWidth } from '@/constants/styles';
import { Summary } from './AppointmentSummary';
import { BottomSheet } from './BottomSheet';
import { type SheetHandle } from './sheetTypes';
import { SheetTitle } from './Notice';
import { useAppointmentTime } from './useAppointmentTime';

const GAP = 10;
/** Three tiles stand in a row, each large enough for an unsteady hand. */
const TILE = { width: tileWidth(3, GAP), height: 56 };

const styles = StyleSheet.create({
  whole: { width: '100%', paddingTop: 8, paddingBottom: 24, gap: 20 },
  body: { paddingHorizontal: EDGE, gap: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  chosen: { backgroundColor: STYLES.GREEN.PERSIAN, borderColor: STYLES.GREEN.PERSIAN },
});

const time = { fontSize: STYLES.SIZE.S25, lineHeight: STYLES.SIZE.S25 * 1.5 };
const chosenTime = { ...time, color: STYLES.WHITE.WHITE };

const MorningSun = () => (
  <Svg width={35} height={35} viewBox="0 0 35 35">
    <Circle cx={17.5} cy={17.5} r={7} fill={STYLES.QAR.YELLOW} />
    <Path
      d="M17.5 3v4M17.5 28v4M3 17.5h4M28 17.5h4M7.2 7.2l2.9 2.9M24.9 24.9l2.9 2.9M27.8 7.2l-2.9 2.9M10.1 24.9l-2.9 2.9"
      stroke={STYLES.QAR.YELLOW}
      strokeWidth={2.5}
      strokeLinecap="round"
    />
  </Svg>
);

/** At what time of the chosen day the person wants to come. */
export const AppointmentTime = () => {
  const sheetRef = useRef<SheetHandle>(null);
  const { isTele, zones, zone, setZone, slots, slot, setSlot, confirm, onChange } = useAppointmentTime(sheetRef);
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={[bottom ? '55%' : '65%']} onChange={onChange}>
      <View style={styles.whole}>
        <View style={styles.body}>
          <View style={styles.title}>
            {isTele && <MorningSun />}
            <SheetTitle title="appointment.timeSlot" />
          </View>
          {!!zones?.length && (
            <View style={styles.tiles} role="radiogroup">
              {zones.map(({ id, value, active }) => (
                <Press
                  key={id}
                  role="radio"
                  aria-checked={value === zone}
                  disabled={!active}
                  onPress={() => setZone(value)}
                >
                  <Cards.SelectZone
                    {...TILE}
                    title={`appointment.zone.${value}`}
                    isActive={value === zone}
                    disabled={!active}
                  />
                </Press>
              ))}
            </View>
          )}
          {!isTele && (
            <Typography.Default
              title="appointment.selectTime"
              size={STYLES.SIZE.S22}
              fontFamily={STYLES.FAMILY.MEDIUM}
              color={STYLES.GRAY.DARK_SHADE}
            />
          )}
          {slots.length ? (
            <View style={styles.tiles} role="radiogroup">
              {slots.map((one) => {
                const isChosen = !!slot && one.time_from === slot.time_from;
                return (
                  <Press
                    key={one.id}
                    role="radio"
                    aria-checked={isChosen}
                    disabled={!one.isFree}
                    onPress={() => setSlot(one)}
                  >
                    <Cards.SelectTime
                      {...TILE}
                      title={one.time_from}
                      isActive={isChosen}
                      disabled={!one.isFree}
                      customStyle={isChosen && styles.chosen}
                      customTextStyle={isChosen ? chosenTime : time}
                    />
                  </Press>
                );
              })}
            </View>
          ) : (
            <Cards.NotFound />
          )}
        </View>
        <Summary label="appointment.timeSummaryAppointment" value={slot?.time_from} confirm={confirm} />
      </View>
    </BottomSheet>
  );
};
