import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { RoundLogo } from '@/components/Images/RoundLogo';
import { Typography } from '@/components/Typography';
import { CALL_CENTRE } from '@/constants/callCentre';
import { EDGE, STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useText } from '@/lang';
import { Embedded } from '@/platform/embedded';
import { Html } from '@/platform/html';
import { links } from '@/platform/links';
import { Content } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { contractHospitalService } from '@/services/contractHospitalService';
import type { HospitalContact } from '@/services/types/home';
import { htmlParagraph } from '@/utils/htmlModels';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { FloatingBack } from '../FloatingBack';
import { mapAddress } from './mapAddress';

const { DIMENSIONS_HEIGHT: HEIGHT, DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const CORNER = 24;

const styles = StyleSheet.create({
  map: { height: HEIGHT * 0.42, backgroundColor: GRAY.GRAY95 },
  noMap: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { flex: 1 },
  card: {
    flex: 1,
    marginTop: -CORNER,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: WHITE.WHITE,
  },
  hospital: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  name: { flex: 1 },
  section: { gap: 8 },
  // Paragraphs bring their own room.
  address: { minHeight: 56, marginVertical: -16 },
});

const Map = ({ map_url, name }: Pick<HospitalContact, 'map_url'> & { name: string }) => {
  const address = mapAddress(map_url);
  return (
    <View style={styles.map}>
      {address ? (
        <Embedded address={address} title={name} style={styles.frame} />
      ) : (
        <View style={styles.noMap}>
          <Typography.Default title="home.noUriMap" size={SIZE.S22} color={GRAY.DIM_GRAY} />
        </View>
      )}
    </View>
  );
};

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Typography.LineText title={title} size={SIZE.S22} fontFamily={FAMILY.BOLD} />
    {children}
  </View>
);

const Contact = ({ contact }: { contact: HospitalContact }) => {
  const { language } = useText();
  const { account } = contact;
  const name = textOf(account, 'name', language) || '-';
  return (
    <>
      <Map map_url={contact.map_url} name={name} />
      <View style={styles.card}>
        <Content gap={20}>
          <View style={styles.hospital}>
            <RoundLogo src={textOf(account, 'image_uri', language)} />
            <View style={styles.name}>
              <Typography.Heading title={name} />
            </View>
          </View>
          <Section title="home.addressMap">
            <View style={styles.address}>
              <Html
                html={htmlParagraph(textOf(contact, 'address', language), '<br>')}
                contentWidth={WIDTH - 2 * EDGE}
              />
            </View>
          </Section>
          <Section title="home.timeOpen">
            <Typography.Default
              title={textOf(contact, 'open', language) || '-'}
              size={SIZE.S21}
              fontFamily={FAMILY.BOLD}
              color={GRAY.DARK_SHADE}
            />
          </Section>
          <Section title="home.contactMap">
            <Buttons.OutlineButton
              title="contractCompany.call5150"
              width="100%"
              leftIcon={
                <Ring size={34}>
                  <Icons.Phone />
                </Ring>
              }
              onPress={() => links.dial(CALL_CENTRE)}
            />
          </Section>
        </Content>
      </View>
      <FloatingBack />
    </>
  );
};

/** Where a hospital is, when it is open and how to reach it. */
const DetailsContractHospital = () => {
  const { hospital } = useParams<'DetailsContractHospital'>();
  const { data, hasFailed, reload } = useLoad(contractHospitalService.GET_CONTRACT_HOSPITAL, [hospital?.key ?? ''], {
    covers: true,
    mayBeNone: true,
  });
  if (data && Object.keys(data).length) {
    return (
      <Page isList header={null}>
        <Contact contact={data} />
      </Page>
    );
  }
  return (
    <Page
      of={{ hasFailed, reload }}
      instead={data !== undefined && <Cards.NotFound textLine1="login.hospitalNotFound" />}
    />
  );
};

export default DetailsContractHospital;
