import type { Routes } from '../routes';
import { appointments } from './appointments';
import { assessments } from './assessments';
import { checkups } from './checkups';
import { clinics } from './clinics';
import { contractCompanies } from './companies';
import { config } from './config';
import { consents } from './consents';
import { content } from './content';
import { family } from './family';
import { imaging } from './imaging';
import { invoices } from './invoices';
import { labs } from './labs';
import { login } from './login';
import { navigations } from './navigations';
import { notifications } from './notifications';
import { patients } from './patients';
import { payments } from './payments';
import { profile } from './profile';
import { records } from './records';
import { survey } from './survey';
import { users } from './users';

/** The hospitals' health API: one file for each area. */
export const health: Routes = {
  ...config,
  ...login,
  ...users,
  ...profile,
  ...patients,
  ...family,
  ...consents,
  ...navigations,
  ...notifications,
  ...content,
  ...survey,
  ...clinics,
  ...contractCompanies,
  ...appointments,
  ...assessments,
  ...checkups,
  ...labs,
  ...records,
  ...imaging,
  ...invoices,
  ...payments,
};
