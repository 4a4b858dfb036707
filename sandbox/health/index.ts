import type { Routes } from '../routes';
import { allergies } from './allergies';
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
import { medicines } from './medicines';
import { navigations } from './navigations';
import { notifications } from './notifications';
import { packages } from './packages';
import { patients } from './patients';
import { profile } from './profile';
import { survey } from './survey';
import { users } from './users';
import { vaccines } from './vaccines';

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
  ...medicines,
  ...vaccines,
  ...allergies,
  ...imaging,
  ...invoices,
  ...packages,
};
