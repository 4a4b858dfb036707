import { RECORD_TILES, RecordTile, type Tile, TileGrid, TilePlace } from '@/screens/shared/records/RecordTiles';
import type { MemberRecords } from './useInformationFamily';

type Kind = keyof MemberRecords;

const HEALTH: (Tile & { id: Kind })[] = RECORD_TILES.flatMap(({ id, ...tile }) =>
  id === 'allergies' ? [] : { id, ...tile },
);

const OTHERS: typeof HEALTH = [
  {
    id: 'appointments',
    titleEn: 'Appointment\nHistory',
    titleTh: 'ประวัตินัดหมาย',
    icon: require('@/assets/images/icons/CalendarHotMenu.png'),
  },
  {
    id: 'payments',
    titleEn: 'Medical\nExpenses',
    titleTh: 'รายการค่ารักษา',
    icon: require('@/assets/images/icons/icon-medicine-receipt.png'),
  },
];

interface MemberTilesProps {
  open: MemberRecords;
  /** Nobody knows yet what the member shares now. */
  isWaiting: boolean;
  /** Leaves out the health records. */
  withoutHealth: boolean;
}

/** What the user may look after for a member. */
export const MemberTiles = ({ open, isWaiting, withoutHealth }: MemberTilesProps) => (
  <TileGrid>
    {(withoutHealth ? OTHERS : [...HEALTH, ...OTHERS]).map((tile) =>
      isWaiting ? <TilePlace key={tile.id} /> : <RecordTile key={tile.id} tile={tile} onPress={open[tile.id]} />,
    )}
  </TileGrid>
);
