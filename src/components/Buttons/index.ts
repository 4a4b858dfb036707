/*
 * Gathers the buttons that screens pick by name, as in `Buttons.DefaultButton`.
 */
import { ContactButton } from './ContactButton';
import { CustomButton } from './CustomButton';
import { DefaultButton } from './DefaultButton';
import { OutlineButton } from './OutlineButton';

export const Buttons = { OutlineButton, DefaultButton, CustomButton, ContactButton } as const;
