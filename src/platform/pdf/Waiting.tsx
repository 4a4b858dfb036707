import { ActivityIndicator, StyleSheet } from 'react-native';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({ middle: { flex: 1, alignSelf: 'center' } });

export const Waiting = () => <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} style={styles.middle} />;
