import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { WideButton } from '@/screens/shared/records';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { columnsOf } from './labTable';

const labGroupList = [
  { key: 'HEMATOLOGY', title: 'Hematology', Icon: Icons.Hematology },
  { key: 'BLOOD CHEMISTRY', title: 'Blood Chemistry ', Icon: Icons.BloodChemistry },
  { key: 'URINE ANALYSIS', title: 'Urine Analysis', Icon: Icons.UrineAnalysis },
  { key: 'IMMUNOLOGY', title: 'Immunology', Icon: Icons.Immunology },
  { key: 'LAB OTHER', title: 'Lab Other', Icon: Icons.LabOther },
];

/** The groups of lab values that can be compared. */
const LabListMenu = () => {
  const { dataList, key = '', memberName } = useParams<'LabListMenu'>();
  const { navigate } = useAppNavigation();
  const found = columnsOf(dataList, key).flatMap(({ groups }) => Object.keys(groups));
  const groups = labGroupList.filter((group) => found.includes(group.key));
  return (
    <Page title="myhealth.compareLabResult" detail={memberName}>
      {groups.map(({ key: type, title, Icon }) => (
        <WideButton
          key={type}
          icon={<Icon width={34} height={34} />}
          title={title}
          onPress={() =>
            navigate(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.RESULTS_LAB, {
              type,
              dataList,
              headerColumnTable: title,
              key,
              memberName,
            })
          }
        />
      ))}
      {!groups.length && (
        <Middle>
          <Cards.NotFound textLine1="common.notFoundData" />
        </Middle>
      )}
      {key === 'LABCOMPARE' && (
        <Typography.Default
          title="common.contact.subContractTitle6"
          size={STYLES.SIZE.S18}
          color={STYLES.RED.ORANGE}
          textAlign="center"
        />
      )}
    </Page>
  );
};

export default LabListMenu;
