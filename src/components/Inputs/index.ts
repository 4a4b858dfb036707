import { CheckBox } from './CheckBox';
import { CheckBoxImg } from './CheckBoxImg';
import { InputText } from './InputText';
import { InputTextDropdown } from './InputTextDropdown';

export const Inputs = { InputText, CheckBox, CheckBoxImg, InputTextDropdown } as const;

export type { InputHandle } from './InputText';
