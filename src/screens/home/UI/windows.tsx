import { useRef } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { Typography } from '@/components/Typography';
import { Modal } from '@/screens/shared/modals';
import { useAppDispatch } from '@/store';
import { openModal } from '@/store/modal';
import { Section } from './Section';

export const SheetSection = () => {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Section title="BottomSheet">
      <Modal.BottomSheet sheetRef={sheet} snapPoints={['50%', '75%']} />
      <Buttons.DefaultButton title="Modal" onPress={() => sheet.current?.present()} />
    </Section>
  );
};

const title = <Typography.Default title="Test" />;

export const HeaderSection = () => (
  <Section title="Header">
    <Header.Default isBack isImage isSubImgHeader title={title} />
    <Header.Default isBack isImage title={title} />
    <Header.Default isBack title={title} />
    <Header.Default isBack rightIcon={<Icons.Apple />}>
      {title}
    </Header.Default>
    <Header.Title isBack title={title} />
    <Header.Home>
      <View style={{ padding: 24 }}>{title}</View>
    </Header.Home>
  </Section>
);

export const ModalSection = () => {
  const dispatch = useAppDispatch();
  return (
    <Section title="Modal">
      <Buttons.OutlineButton title="OpenModal" onPress={() => dispatch(openModal())} />
      <Modal.Default />
    </Section>
  );
};
