import { Buttons } from '@/components/Buttons';
import { LANGUAGE } from '@/constants/languages';
import { changeLanguage, useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { Accordions } from './accordions';
import { Basics } from './basics';
import { CardSection } from './cards';
import { ProgressSection, SwitchSection, TableSection } from './controls';
import { Dates } from './dates';
import { CheckSection, InputSection } from './inputs';
import { IconSection, Pictures } from './pictures';
import { HeaderSection, ModalSection, SheetSection } from './windows';

/** Every view of the kit, for those who build with it. */
const UI = () => {
  const { language } = useText();
  const other = language === LANGUAGE.TH ? LANGUAGE.EN : LANGUAGE.TH;
  return (
    <Page
      gap={0}
      scroll={{ contentContainerStyle: { paddingTop: 0, paddingHorizontal: 0 } }}
      rightBtn={<Buttons.OutlineButton title={other.toUpperCase()} ph={16} onPress={() => changeLanguage(other)} />}
    >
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
    </Page>
  );
};

export default UI;
