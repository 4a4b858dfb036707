import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { orientation } from '@/platform/orientation';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { checkAllowGraph, columnsOf, type LabRow, rowsOf } from './labTable';

/** The screen turns back before it leaves: the one below would show lying on its side. */
const TURN_MS = 500;

const useTurning = () => {
  const navigation = useAppNavigation();
  const [isPortrait, setPortrait] = useState(true);

  // A call or a message may open another screen above this one.
  useFocusEffect(
    useCallback(
      () => () => {
        setPortrait(true);
        void orientation.lockPortrait();
      },
      [],
    ),
  );

  const turn = async () => {
    const outcome = await (isPortrait ? orientation.lockLandscape() : orientation.lockPortrait());
    if (outcome === 'done') setPortrait(!isPortrait);
  };
  const leave = () => {
    if (isPortrait) return navigation.goBack();
    void turn();
    setTimeout(navigation.goBack, TURN_MS);
  };
  return { isPortrait, turn: orientation.canTurn ? turn : undefined, leave };
};

export const useResultsLab = () => {
  const { type = '', dataList, headerColumnTable = '', key = '', memberName } = useParams<'ResultsLab'>();
  const { navigate } = useAppNavigation();
  const turning = useTurning();
  const columns = columnsOf(dataList, key);

  const openGraph = ({ name }: LabRow) =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.RESULTS_GRAPH, {
      data: dataList,
      key: type,
      underGraph: name,
      isVital: false,
      keyD: key,
      memberName,
    });

  return {
    ...turning,
    memberName,
    title: headerColumnTable,
    dates: columns.map(({ date }) => date),
    rows: rowsOf(columns, type).map((row) => ({
      ...row,
      onGraph: turning.isPortrait && checkAllowGraph(row) ? () => openGraph(row) : undefined,
    })),
  };
};
