/*
 * Draws the step where a hospital is picked, while useQarChooseMyHospital holds the state and does
 * the loading. Pressing a group only narrows the list to the hospitals of that group; pressing a
 * hospital stores it and opens the next step. Waiting, failure and an empty list have views of
 * their own, and the failure views lead back to the hook's retry.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { Waiting } from '@/screens/shared/Waiting';
import { textOf } from '@/utils/textOf';
import { useQarChooseMyHospital } from './useQarChooseMyHospital';

const styles = StyleSheet.create({
  groups: { flexDirection: 'row', gap: 12 },
  group: { flex: 1 },
  hospitals: { gap: 12 },
  failure: { alignItems: 'center', gap: 20 },
});

/** What the person can do when the device does not tell where it is. */
const NO_POSITION = { denied: 'app.device.allowLocation', unavailable: 'app.device.noLocation' };

/**
 * The reason must be a key of NO_POSITION, so only 'denied' and 'unavailable' fit. 'refused' has
 * no text there and goes to LoadFailed instead.
 */
const NoPosition = ({ reason, onRetry }: { reason: keyof typeof NO_POSITION; onRetry: () => void }) => (
  <View style={styles.failure}>
    <Cards.NotFound textLine1={NO_POSITION[reason]} />
    <Buttons.OutlineButton title="app.retry" onPress={onRetry} ph={24} />
  </View>
);

/** At which hospital the person wants to see a doctor online. */
const QarChooseMyHospital = () => {
  const { language } = useText();
  const { isLoading, failure, groups, group, setGroup, hospitals, chosen, handlePressHospital, retry } =
    useQarChooseMyHospital();
  // The not-found card at the end needs all three conditions: while loading and after a failure
  // the list of hospitals is empty too, and without the first two checks the card would stand
  // beside the waiting view or the failure.
  return (
    <StepScreen title="เลือกโรงพยาบาลที่ต้องการรักษา">
      {isLoading && <Waiting />}
      {!!groups.length && (
        <View style={styles.groups}>
          {groups.map((one) => (
            <View key={one.id} style={styles.group}>
              <Cards.HospitalLogo
                isOmbrixHospital
                isChoose
                data={one}
                accountKey={`${one.id}`}
                active={one.id === group}
                onPress={() => setGroup(one.id)}
                width="100%"
              />
            </View>
          ))}
        </View>
      )}
      <View style={styles.hospitals}>
        {hospitals.map((hospital) => (
          <Cards.Hospital
            key={hospital.id}
            isChoose
            active={hospital.id === chosen}
            imageUri={hospital.image_uri}
            nickname={textOf(hospital, 'sitename', language)}
            onPress={() => handlePressHospital(hospital)}
            width="100%"
          />
        ))}
      </View>
      {failure === 'refused' && <LoadFailed onRetry={retry} />}
      {(failure === 'denied' || failure === 'unavailable') && <NoPosition reason={failure} onRetry={retry} />}
      {!isLoading && !failure && !hospitals.length && <Cards.NotFound textLine1="login.hospitalNotFound" />}
    </StepScreen>
  );
};

export default QarChooseMyHospital;
