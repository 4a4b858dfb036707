import type { Routes } from '../routes';
import { config } from './config';
import { consents } from './consents';
import { content } from './content';
import { login } from './login';
import { navigations } from './navigations';
import { notifications } from './notifications';
import { patients } from './patients';
import { survey } from './survey';
import { users } from './users';

export const health: Routes = {
  ...config,
  ...login,
  ...users,
  ...patients,
  ...consents,
  ...navigations,
  ...notifications,
  ...content,
  ...survey,
};
