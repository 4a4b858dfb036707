import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import type { ShopChannel } from '@/services/types/home';
import { textOf } from '@/utils/textOf';
import { BottomSheet } from './BottomSheet';
import { SheetBody, SheetTitle } from './Notice';
import { usePlacedSheet } from './usePlacedSheet';

export interface ECommerceShopeeProps {
  stateModal: boolean;
  listChannels?: ShopChannel[] | null;
  /** Told of every way of closing: the screen turns `stateModal` off here. */
  onPressBackdrop?: () => void;
}

const LOGO = STYLES.DIMENSIONS_WIDTH * 0.12;

/** The marketplaces that sell what the person has chosen. */
export const ECommerceShopee = ({ stateModal, listChannels, onPressBackdrop }: ECommerceShopeeProps) => {
  const { sheetRef, onChange } = usePlacedSheet(stateModal, onPressBackdrop);
  const { language } = useText();

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['55%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="ecommerce.chooseHospitalYouWant" />
        <View style={{ gap: 15 }}>
          {listChannels?.map((channel) => (
            <Buttons.OutlineButton
              key={channel.id}
              title={textOf(channel, 'name', language)}
              height={65}
              borderRadius={8}
              ph={12}
              align="flex-start"
              customStyleText={{ flex: 1, textAlign: 'left' }}
              leftIcon={
                <Images.Default
                  src={channel.image_uri}
                  srcError={require('@/assets/images/icons/ShopHotMenu.png')}
                  resizeMode="contain"
                  width={LOGO}
                  height={LOGO}
                  customStyle={{ borderRadius: LOGO / 2 }}
                />
              }
              onPress={() => channel.link_uri && links.open(channel.link_uri)}
            />
          ))}
        </View>
      </SheetBody>
    </BottomSheet>
  );
};
