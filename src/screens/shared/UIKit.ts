import { Accordion } from '@/components/Accordion';
import { Buttons } from '@/components/Buttons';
import { Calendar } from '@/components/Calendar';
import { Cards } from '@/components/Cards';
import { Checkbox } from '@/components/Checkbox';
import { DatePickers } from '@/components/DatePickers';
import { Graph } from '@/components/Graph';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Inputs } from '@/components/Inputs';
import { Progress } from '@/components/Progress';
import { Table } from '@/components/Table';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Tooltip } from '@/components/Tooltip';
import { Typography } from '@/components/Typography';
import { Modal } from './modals';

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
