import type { ComponentProps } from 'react';
import { Inputs } from '@/components/Inputs';

type InputProps = ComponentProps<typeof Inputs.InputText>;

const KINDS: Record<'phone' | 'email', InputProps> = {
  phone: {
    label: 'login.phone',
    placeholder: 'login.placeholderPhone',
    kind: 'phone',
    maxLength: 10,
  },
  email: {
    placeholder: 'login.placeholderEmail',
    kind: 'email',
  },
};

/** A phone number or an e-mail address, with the keyboard for it. */
export const ContactField = ({ type, ...props }: InputProps & { type: keyof typeof KINDS }) => (
  <Inputs.InputText {...KINDS[type]} autoFocus {...props} />
);
