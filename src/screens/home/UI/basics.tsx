import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';
import { Section } from './Section';

const nothing = () => {};
const { FAMILY, SIZE } = STYLES;
const full = { title: 'Test Full style', size: SIZE.S28, color: STYLES.BLUE.CERULEAN };

export const Basics = () => {
  const { goBack } = useAppNavigation();
  return (
    <>
      <Section title="UI" />
      <Section title="Button">
        <Buttons.DefaultButton title="Back" leftIcon onPress={goBack} />
        <Buttons.DefaultButton title="test" disabled onPress={nothing} />
        <Buttons.DefaultButton title="test" rightIcon backgroundColor="red" onPressColor="pink" onPress={nothing} />
        <Buttons.DefaultButton title="test" rightIcon rotateRightIcon="90" onPress={nothing} />
        <Buttons.OutlineButton title="test" onPress={nothing} />
        <Buttons.OutlineButton title="test" disabled rightIcon onPress={nothing} />
        <Buttons.CustomButton onPress={nothing}>
          <Typography.Default title="put children here" />
        </Buttons.CustomButton>
        <Buttons.ContactButton onPress={nothing} />
      </Section>
      <Section title="Text/Typography">
        <Typography.Default title="Test" />
        <Typography.Default {...full} fontFamily={FAMILY.LIGHT} fontStyle="italic" />
        <Typography.Default {...full} fontFamily={FAMILY.BOLD} />
        <Typography.Default {...full} fontFamily={FAMILY.MEDIUM} />
        <Typography.Default {...full} fontFamily={FAMILY.BOLD} />
        <Typography.LineText title="Test" />
        <Typography.LineText title="Test" size={SIZE.S28} fontFamily={FAMILY.MEDIUM} color={STYLES.BLUE.CERULEAN} />
        <Typography.LineText title="Test" subtitle="Test" borderColor={STYLES.GREEN.SILVER_TREE} />
      </Section>
    </>
  );
};
