import { ScrollView, StyleSheet, View } from 'react-native';
import { Accordion } from '@/components/Accordion';
import { MouseDrag } from '@/components/base/MouseDrag';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Middle } from '@/screens/shared/Content';
import { type RecordOwner, RecordList } from '@/screens/shared/records';
import type { Package } from '@/services/types/package';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import type { useVaccinesList } from './useVaccinesList';

const PACKAGE = 165;

const styles = StyleSheet.create({
  packages: { gap: 12 },
  // To the edges of the window, so that the next one peeks in.
  row: { marginHorizontal: -EDGE },
  content: { gap: 14, paddingHorizontal: EDGE },
});

const SectionTitle = ({ title }: { title: string }) => (
  <Typography.LineText title={title} size={STYLES.SIZE.S24} fontFamily={STYLES.FAMILY.BOLD} />
);

const Packages = ({ packages }: { packages: Package[] }) => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.packages}>
      <SectionTitle title="vaccines.suggestionPackageVaccine" />
      <MouseDrag>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.content}
        >
          {packages.map((item) => (
            <Cards.PackageCard
              key={item.id}
              width={PACKAGE}
              height={PACKAGE}
              title={textOf(item, 'title', language)}
              price={item.real_price == null ? undefined : `${item.real_price}`}
              image={item.cover_image_thumbnail_uri}
              onPress={() => navigate(ROUTER_PATH.HOME_STACK.PACKAGE.DETAILS, { itemSelected: item })}
            />
          ))}
        </ScrollView>
      </MouseDrag>
    </View>
  );
};

type SuggestionTabProps = { owner: RecordOwner } & ReturnType<typeof useVaccinesList>['suggestion'];

/** What the hospital suggests, by the day from which it is due. */
export const SuggestionTab = ({ owner, isOn, packages, state, groups, patientType }: SuggestionTabProps) => {
  if (!isOn) {
    return (
      <Middle>
        <Cards.NotFound />
      </Middle>
    );
  }
  return (
    <RecordList
      owner={owner}
      records={state}
      title={groups.length ? 'vaccines.suggestVaccineUse' : undefined}
      emptyText="common.notFoundData"
      note={owner.isAllowed ? 'vaccines.suggest5years' : undefined}
      above={packages.length > 0 && <Packages packages={packages} />}
    >
      {groups.length > 0 && <Accordion.SuggestVaccines data={groups} patientType={patientType} />}
    </RecordList>
  );
};
