import { Buttons } from './Buttons';
import { Checkbox } from './Checkbox';
import { Header } from './Header';
import { Icons } from './icons';
import { Images } from './Images';
import { Inputs } from './Inputs';
import { Modal } from './modals';
import { Typography } from './Typography';

/**
 * Every shared view, by family and member. Kit views import one another from their families' folders,
 * never from here: this table knows them all, and they must not need it to load.
 */
export const UIKit = {
  Buttons,
  Checkbox,
  Typography,
  Icons,
  Header,
  Modal,
  Inputs,
  Images,
} as const;
