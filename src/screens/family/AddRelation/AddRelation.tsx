import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Mark } from '@/components/Checkbox/Mark';
import { Inputs } from '@/components/Inputs';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { textOf } from '@/utils/textOf';
import { useAddRelation } from './useAddRelation';

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO_PASTEL },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 8 },
  name: { flex: 1 },
  words: { marginBottom: 16 },
});

/** What somebody is to the person who looks after him or her. */
const AddRelation = () => {
  const { language } = useText();
  const { relations, hasFailed, reload, chosen, choose, text, setText, canConfirm, confirm } = useAddRelation();
  return (
    <StepScreen
      title="myFamily.addRelation"
      footer={<Buttons.DefaultButton title="common.button.confirm" disabled={!canConfirm} onPress={confirm} />}
    >
      {hasFailed && <LoadFailed onRetry={reload} />}
      {relations?.length === 0 && <Cards.NotFound />}
      <View>
        {relations?.map((relation) => {
          const isChosen = relation.type === chosen;
          return (
            <View key={relation.type} style={styles.row}>
              <Press role="radio" aria-checked={isChosen} onPress={() => choose(relation.type)} style={styles.choice}>
                <Mark type="radio" value={isChosen} />
                <Typography.Default
                  title={textOf(relation, 'name', language) || '-'}
                  size={STYLES.SIZE.S22}
                  fontFamily={isChosen ? STYLES.FAMILY.BOLD : STYLES.FAMILY.REGULAR}
                  color={STYLES.GRAY.DARK_SHADE}
                  customStyle={styles.name}
                />
              </Press>
              {isChosen && relation.type === 'other' && (
                <Inputs.InputText
                  multiline
                  disableLengthLabel
                  height={STYLES.DIMENSIONS_WIDTH * 0.2}
                  placeholder="โปรดระบุ"
                  value={text}
                  onChangeText={setText}
                  customStyle={styles.words}
                />
              )}
            </View>
          );
        })}
      </View>
    </StepScreen>
  );
};

export default AddRelation;
