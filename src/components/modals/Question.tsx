import { Buttons } from '@/components/Buttons';
import { STYLES } from '@/constants/styles';
import { Notice, Pair } from './Notice';
import { CardWindow, type CardWindowProps } from './Window';

interface QuestionProps extends Pick<CardWindowProps, 'isOpen' | 'isOfApp'> {
  title: string;
  description?: string;
  no: string;
  yes: string;
  onNo: () => void;
  onYes: () => void;
}

/** Asks on a card. Unlike the system's own alert, it goes with what it is about. */
export const Question = ({ title, description, no, yes, onNo, onYes, ...window }: QuestionProps) => (
  <CardWindow {...window} onPressOutside={onNo} onBack={onNo}>
    <Notice title={title} titleStyle={{ color: STYLES.GRAY.DARK_SHADE }} description={description} />
    <Pair
      left={<Buttons.OutlineButton title={no} onPress={onNo} />}
      right={<Buttons.DefaultButton title={yes} onPress={onYes} />}
    />
  </CardWindow>
);
