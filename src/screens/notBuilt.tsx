import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE, alignItems: 'center', justifyContent: 'center', gap: 8 },
});

const NotBuilt = () => (
  <View style={styles.ground}>
    <Typography.Default title="Not built yet" size={STYLES.SIZE.S24} color={STYLES.BLUE.CERULEAN} />
    <Typography.Default title={useContext(NavigationRouteContext)?.name} color={STYLES.GRAY.DIM_GRAY} />
  </View>
);

/** The screens that are still to come. */
export const missingScreens: string[] = [];

/** Keeps the place of a screen that is still to come. */
export const notBuilt = (screen: string): ComponentType => {
  missingScreens.push(screen);
  return NotBuilt;
};
