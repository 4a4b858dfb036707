import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { LANGUAGE } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import { changeLanguage, useText } from '@/lang';
import { Accordions } from './accordions';
import { Basics } from './basics';
import { CardSection } from './cards';
import { ProgressSection, SwitchSection, TableSection } from './controls';
import { Dates } from './dates';
import { CheckSection, InputSection } from './inputs';
import { IconSection, Pictures } from './pictures';
import { HeaderSection, ModalSection, SheetSection } from './windows';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  area: { flex: 1 },
});

/** Every view of the kit, for those who build with it. */
const UI = () => {
  const { language } = useText();
  const other = language === LANGUAGE.TH ? LANGUAGE.EN : LANGUAGE.TH;
  return (
    <View style={styles.screen}>
      <Header.Default
        isBack
        rightBtn={<Buttons.OutlineButton title={other.toUpperCase()} ph={16} onPress={() => changeLanguage(other)} />}
      />
      <SafeAreaView edges={['bottom']} style={styles.area}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <Dates />
          <Basics />
          <CardSection />
          <SheetSection />
          <HeaderSection />
          <Pictures />
          <IconSection />
          <CheckSection />
          <InputSection />
          <ProgressSection />
          <ModalSection />
          <Accordions />
          <SwitchSection />
          <TableSection />
        </ScrollView>
      </SafeAreaView>
    </View>
  );
};

export default UI;
