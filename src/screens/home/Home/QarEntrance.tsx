import { useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import { Window } from '@/components/modals/Window';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

interface Step {
  /** From 1. */
  step: number;
  title: string;
  subtitle: string;
  ombrixIcon: ImageSourcePropType;
  image: ImageSourcePropType;
}

export interface QarEntranceProps {
  visible: boolean;
  onClose: () => void;
  data?: Step[];
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const PICTURE = Math.min(400, WIDTH, STYLES.DIMENSIONS_HEIGHT * 0.45);
const BADGE = 56;

const styles = StyleSheet.create({
  ground: { backgroundColor: '#000000CC' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE.WHITE,
  },
  icon: { width: 30, height: 30 },
  picture: { width: PICTURE, height: PICTURE, resizeMode: 'contain' },
});

const INTRODUCTION: Step[] = [
  {
    step: 1,
    title: 'Ombrix',
    subtitle: '',
    ombrixIcon: require('@/assets/images/icons/OmbrixHotMenu.png'),
    image: require('@/assets/images/mock/qarIntroduction.png'),
  },
];

const white = { fontFamily: STYLES.FAMILY.BOLD, color: STYLES.WHITE.WHITE, textAlign: 'center' } as const;

/** Introduces the telemedicine service, a step with each tap. */
export const QarEntrance = ({ visible, onClose, data = INTRODUCTION }: QarEntranceProps) => {
  const [step, setStep] = useState(1);
  const shown = data[step - 1];

  const next = () => {
    if (step < data.length) {
      setStep(step + 1);
    } else {
      setStep(1);
      onClose();
    }
  };

  return (
    <Window isOpen={visible} onBack={next} level="card" style={styles.ground}>
      <Pressable style={styles.content} onPress={next} role="button">
        {!!shown && (
          <>
            <Icons.Vitaro width={WIDTH / 2} height={WIDTH / 5} tintColor={STYLES.WHITE.WHITE} />
            <View style={styles.badge}>
              <Image source={shown.ombrixIcon} style={styles.icon} />
            </View>
            <Typography.Default {...white} title={shown.title} size={STYLES.SIZE.S30} />
            {!!shown.subtitle && <Typography.Default {...white} title={shown.subtitle} size={STYLES.SIZE.S22} />}
            <Image source={shown.image} style={styles.picture} />
            <Typography.Default {...white} title="Powered by Qarion" />
          </>
        )}
      </Pressable>
    </Window>
  );
};
