import { type ComponentType, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { type SheetHandle } from '@/components/modals/sheetTypes';
import { SheetBody, SheetTitle } from '@/components/modals/Notice';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { useImaging } from './useImaging';

const { GRAY, SIZE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  tile: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  buttons: { gap: 14 },
  title: { flex: 1, textAlign: 'left', fontSize: SIZE.S22 },
});

type Icon = ComponentType<{ width: number; height: number }>;

interface ChoiceProps {
  title: string;
  icon: Icon;
  onPress: () => void;
}

const Tile = ({ title, icon: Picture, onPress }: ChoiceProps) => (
  <Press onPress={onPress} style={styles.half}>
    <Cards.Default
      isDisableShadow
      height={WIDTH * 0.45}
      pd={12}
      borderWidth={1}
      borderColor={GRAY.GAINSBORO_PASTEL}
      borderRadius={16}
      customStyle={styles.tile}
    >
      <Picture width={60} height={60} />
      <Typography.Default title={title} size={SIZE.S24} color={GRAY.DARK_SHADE} textAlign="center" />
    </Cards.Default>
  </Press>
);

const Way = ({ title, icon: Picture, onPress, disabled }: ChoiceProps & { disabled?: boolean }) => (
  <Buttons.OutlineButton
    title={title}
    disabled={disabled}
    onPress={onPress}
    width="100%"
    height={Math.max(WIDTH * 0.13, 56)}
    ph={12}
    leftIcon={
      <Ring size={40}>
        <Picture width={26} height={26} />
      </Ring>
    }
    customStyleText={styles.title}
  />
);

type ContentModalProps = Omit<ReturnType<typeof useImaging>, 'openResults'>;

/** How the copy shall reach the person. */
const ContentModal = (props: ContentModalProps) => (
  <SheetBody>
    <SheetTitle title="myhealth.myImage.selectImageRequest" />
    <View style={styles.buttons}>
      <Way
        title="myhealth.myImage.requestByEmail"
        icon={Icons.Email}
        disabled={!props.offersEmail}
        onPress={props.handleSendRequestByEmail}
      />
      <Way title="myhealth.myImage.requestByCD" icon={Icons.CD} onPress={props.handleSendRequestByAddress} />
    </View>
  </SheetBody>
);

/** The door to the imaging results, and to copies of them. */
const Imaging = () => {
  const sheet = useRef<SheetHandle>(null);
  const { openResults, ...ways } = useImaging(() => sheet.current?.close());
  return (
    <>
      <Page title="myhealth.myImage.title">
        <View style={styles.tiles}>
          <Tile title="myhealth.myImage.choice.viewImage" icon={Icons.XRayFile} onPress={openResults} />
          <Tile
            title="myhealth.myImage.choice.requestImage"
            icon={Icons.XrayFolder}
            onPress={() => sheet.current?.present()}
          />
        </View>
      </Page>
      <BottomSheet sheetRef={sheet} snapPoints={['35%']} width="100%">
        <ContentModal {...ways} />
      </BottomSheet>
    </>
  );
};

export default Imaging;
