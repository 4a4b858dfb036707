import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useProfilePicture } from '@/hooks/useProfilePicture';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { Default } from './Default';

export interface UploadImageProfileProps {
  /** The person may replace the picture. */
  isUpload?: boolean;
  width?: number;
  height?: number;
  customStyle?: StyleProp<ViewStyle>;
}

const SIZE = STYLES.DIMENSIONS_WIDTH * 0.25;
const { WHITE } = STYLES.WHITE;
const { YELLOW } = STYLES.ORANGE;

const styles = StyleSheet.create({
  frame: { backgroundColor: WHITE, borderWidth: 2, borderColor: YELLOW, borderRadius: 10 },
  area: { alignSelf: 'flex-start' },
  badge: { position: 'absolute', right: -5, bottom: -5 },
});

const Picture = ({ width, height, customStyle }: UploadImageProfileProps) => {
  const { profile } = useAppSelector(userState).user;
  const { t } = useText();
  return (
    <Default
      src={profile?.profile_picture_uri}
      srcError={require('@/assets/images/mock/mockUser.png')}
      width={width || SIZE}
      height={height || SIZE}
      customStyle={[styles.frame, customStyle]}
      accessibilityLabel={t('app.control.profilePicture')}
    />
  );
};

const Replaceable = (props: UploadImageProfileProps) => {
  const replace = useProfilePicture();
  const { t } = useText();
  return (
    <Press onPress={replace} style={styles.area} aria-label={t('app.control.changePicture')}>
      <Picture {...props} />
      <View style={styles.badge}>
        <Icons.Round
          subRound
          roundWidth={35}
          roundHeight={35}
          roundRadius={50}
          borderRoundColor={WHITE}
          bgSubRoundColor={YELLOW}
        >
          <Icons.EditPen width={22} height={22} tintColor={WHITE} />
        </Icons.Round>
      </View>
    </Press>
  );
};

/** The signed-in person's profile picture. */
export const UploadImageProfile = (props: UploadImageProfileProps) =>
  props.isUpload ? <Replaceable {...props} /> : <Picture {...props} />;
