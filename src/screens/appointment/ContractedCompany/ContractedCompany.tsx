import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { LoadFailed } from '@/components/LoadFailed';
import { TabBar } from '@/components/Tabs/TabBar';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { AdditionalHealthItems } from './AdditionalHealthItems';
import { ContactLine } from './ContactLine';
import { ContractCompanyModal } from './ContractCompanyModal';
import { HealthCheckProgram } from './HealthCheckProgram';
import { useContractedCompany } from './useContractedCompany';

const { FAMILY, GRAY, ORANGE, SIZE } = STYLES;

const styles = StyleSheet.create({
  page: { padding: 0, gap: 0 },
  top: { padding: EDGE, gap: 12 },
  selector: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  // Clear of the coloured corner of the card.
  company: { maxWidth: STYLES.DIMENSIONS_WIDTH * 0.5 },
  content: { paddingHorizontal: EDGE, paddingTop: EDGE, gap: 20 },
});

const PROGRAMME = 'programme';
const TABS = [
  { key: PROGRAMME, title: 'contractCompany.healthPackage' },
  { key: 'additional', title: 'contractCompany.companyProvidesTab' },
];

/** What the company of the patient pays at the hospital, and the way to a check-up. */
const ContractedCompany = () => {
  const { companies, selected, benefits, hn, contactNumber, ...screen } = useContractedCompany();
  const { firstname, lastname } = useAppSelector(userState).user.profile ?? {};
  const [open, setOpen] = useState(PROGRAMME);
  const [isChoosing, setChoosing] = useState(false);
  const [isContactOpen, setContactOpen] = useState(false);
  const { t } = useText();
  const isProgramme = open === PROGRAMME;

  return (
    <>
      <Page
        title="contractCompany.contractingCompany"
        scroll={{ stickyHeaderIndices: [1], contentContainerStyle: styles.page }}
        footer={
          isProgramme && (
            <Buttons.DefaultButton
              title="contractCompany.appointment"
              width="100%"
              onPress={screen.handleByPassContractAppointment}
            />
          )
        }
      >
        <View style={styles.top}>
          <Typography.Default size={SIZE.S21} color={GRAY.DARK_SHADE}>
            {`${t('contractCompany.selectContractingCompany')} :`}
          </Typography.Default>
          <Press onPress={() => setChoosing(true)} disabled={!companies.length}>
            <Cards.Default pd={14} borderWidth={1} borderColor={ORANGE.YELLOW} customStyle={styles.selector}>
              <Typography.Default
                title={selected?.name || '-'}
                size={SIZE.S22}
                fontFamily={FAMILY.BOLD}
                color={GRAY.DARK_SHADE}
                customStyle={styles.name}
              />
              <Icons.RoundArrow width={24} height={24} />
            </Cards.Default>
          </Press>
          <Cards.MyProfile
            fullName={`${firstname || '-'} ${lastname || ''}`}
            vn={`HN: ${hn || '-'}`}
            customLeftComponent={
              <Typography.LineText
                title="contractCompany.company"
                subtitle={selected?.name}
                subColor={GRAY.DARK_SHADE}
                customStyle={styles.company}
              />
            }
            customRightComponent={<View />}
          />
        </View>
        <TabBar tabs={TABS} open={isProgramme ? 0 : 1} onOpen={setOpen} />
        <View style={styles.content}>
          {screen.hasFailed && <LoadFailed onRetry={screen.reload} />}
          {!!benefits && (isProgramme ? <HealthCheckProgram {...benefits} /> : <AdditionalHealthItems {...benefits} />)}
          {!!benefits && (isProgramme || benefits.listAdditional.length > 0) && (
            <ContactLine number={contactNumber} onPress={() => setContactOpen(true)} />
          )}
        </View>
      </Page>
      <ContractCompanyModal
        isOpen={isChoosing}
        onClose={() => setChoosing(false)}
        companies={companies}
        selected={selected}
        onConfirm={screen.select}
      />
      <Modal.Contact stateModal={isContactOpen} onPressBackdrop={() => setContactOpen(false)} phoneOA={contactNumber} />
    </>
  );
};

export default ContractedCompany;
