import type { ReactNode } from 'react';
import { type DimensionValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { Default } from './Default';

interface ChoiceProps {
  accountKey?: string | null;
  onPress?: () => void;
  active?: boolean;
  /** The screen keeps its own choice in `active`; otherwise the current hospital is marked. */
  isChoose?: boolean;
  disabled?: boolean;
  width?: DimensionValue;
  height?: number;
}

const { FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
const LOGO = STYLES.DIMENSIONS_WIDTH * 0.18;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const useIsActive = ({ accountKey, active, isChoose }: ChoiceProps): boolean => {
  const current = useAppSelector(selectCurrentHospital);
  if (isChoose) return active === true;
  return !!current && !!accountKey && current.key === accountKey;
};

const frameColor = (isActive: boolean) => (isActive ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL);

interface TileProps extends ChoiceProps {
  isActive: boolean;
  dim?: number;
  label?: string | null;
  children: ReactNode;
}

const Tile = ({ isActive, dim, label, children, ...props }: TileProps) => (
  <Press
    onPress={props.onPress}
    disabled={props.disabled}
    dim={dim}
    aria-selected={isActive}
    aria-label={label ?? undefined}
    style={[styles.area, { width: props.width }]}
  >
    <Default
      isDisableShadow
      height={props.height}
      borderWidth={1}
      borderColor={frameColor(isActive)}
      backgroundColor={props.disabled ? GRAY.GAINSBORO_PASTEL : isActive ? WHITE.AZURE : WHITE.WHITE}
      customStyle={styles.tile}
    >
      {children}
    </Default>
  </Press>
);

export interface HospitalProps extends ChoiceProps {
  imageUri?: string | null;
  nickname?: string | null;
}

/** On a narrow phone the long words of the English names would break in the middle. */
const nameSize = (name?: string | null) =>
  STYLES.DIMENSIONS_WIDTH < 375 && /[A-Za-z]/.test(name ?? '') ? SIZE.S17 : SIZE.S21;

export const Hospital = ({ imageUri, nickname, ...props }: HospitalProps) => {
  const isActive = useIsActive(props);
  return (
    <Tile
      {...props}
      isActive={isActive}
      dim={0.5}
      width={props.width || STYLES.DIMENSIONS_WIDTH * 0.44}
      height={props.height || STYLES.DIMENSIONS_HEIGHT * 0.08}
    >
      <View style={[styles.logo, { borderColor: frameColor(isActive) }]}>
        <Images.Default src={imageUri} srcError={NO_LOGO} resizeMode="contain" customStyle={styles.square} />
      </View>
      <View style={styles.name}>
        <Typography.Default
          title={nickname || '-'}
          size={nameSize(nickname)}
          fontFamily={isActive ? FAMILY.BOLD : FAMILY.REGULAR}
          color={isActive ? STYLES.BLUE.CERULEAN : GRAY.DARK_SHADE}
          textAlign="left"
        />
      </View>
    </Tile>
  );
};

export interface HospitalLogoProps extends ChoiceProps {
  group?: string | null;
  /** The tile stands for a hospital group of the teleconsultation platform, whose record is `data`. */
  isOmbrixHospital?: boolean;
  data?: { image_uri?: string | null } | null;
}

const MAIN_BRAND: ImageSourcePropType = require('@/assets/images/mock/sorvana.png');
const SECOND_BRAND: ImageSourcePropType = require('@/assets/images/mock/belmoraSignIn.png');
const BRAND_NAMES: Record<string, string> = { sv: 'Sorvana', bm: 'Belmora' };

export const HospitalLogo = ({ group, isOmbrixHospital, data, ...props }: HospitalLogoProps) => {
  const isActive = useIsActive(props);
  const second = group === 'bm';
  const brand = isOmbrixHospital ? props.accountKey : group;
  return (
    <Tile
      {...props}
      isActive={isActive}
      label={BRAND_NAMES[brand ?? ''] ?? brand}
      height={props.height || STYLES.DIMENSIONS_HEIGHT * 0.1}
    >
      {isOmbrixHospital ? (
        <Images.Default src={data?.image_uri} srcError={NO_LOGO} resizeMode="contain" height={LOGO} />
      ) : (
        <Image
          source={second ? SECOND_BRAND : MAIN_BRAND}
          resizeMode="contain"
          style={{ width: second ? STYLES.DIMENSIONS_WIDTH * 0.23 : '100%', height: LOGO }}
        />
      )}
    </Tile>
  );
};

const styles = StyleSheet.create({
  // A row, so that the frame grows with its neighbours. In a column that grows, a phone adds up the heights of all lines.
  area: { flexDirection: 'row' },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  logo: { width: '38%', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', borderRightWidth: 1 },
  square: { width: '100%', maxWidth: LOGO, height: LOGO },
  name: { flex: 1, justifyContent: 'center', paddingHorizontal: 5, paddingVertical: 6 },
});
