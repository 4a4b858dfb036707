import { Accordion } from './Accordion';
import { Buttons } from './Buttons';
import { Calendar } from './Calendar';
import { Cards } from './Cards';
import { Checkbox } from './Checkbox';
import { DatePickers } from './DatePickers';
import { Graph } from './Graph';
import { Header } from './Header';
import { Icons } from './icons';
import { Images } from './Images';
import { Inputs } from './Inputs';
import { Modal } from './modals';
import { Progress } from './Progress';
import { Table } from './Table';
import { ToggleSwitch } from './ToggleSwitch';
import { Tooltip } from './Tooltip';
import { Typography } from './Typography';

/**
 * Every shared view, by family and member. Kit views import one another from their families' folders,
 * never from here: this table knows them all, and they must not need it to load.
 */
export const UIKit = {
  Progress,
  Buttons,
  Cards,
  Tooltip,
  Checkbox,
  Typography,
  Icons,
  Accordion,
  Header,
  Modal,
  Inputs,
  Table,
  ToggleSwitch,
  Images,
  Graph,
  Calendar,
  DatePickers,
} as const;
