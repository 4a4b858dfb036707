import qar from '../qar';
import address from './address';
import announcement from './announcement';
import app from './app';
import appointment from './appointment';
import common from './common';
import contractCompany from './contractCompany';
import csat from './csat';
import ecommerce from './ecommerce';
import healthArticles from './healthArticles';
import healthAssessment from './healthAssessment';
import healthPackage from './healthPackage';
import historyPackage from './historyPackage';
import home from './home';
import login from './login';
import member from './member';
import myDozEdave from './myDozEdave';
import myFamily from './myFamily';
import myhealth from './myhealth';
import myPackage from './myPackage';
import myProfile from './myProfile';
import notification from './notification';
import otp from './otp';
import payment from './payment';
import setting from './setting';
import smartNavigation from './smartNavigation';
import vaccines from './vaccines';

export const en = {
  common,
  home,
  login,
  otp,
  myhealth,
  myProfile,
  appointment,
  contractCompany,
  member,
  myDozEdave,
  smartNavigation,
  vaccines,
  address,
  setting,
  ecommerce,
  healthAssessment,
  myFamily,
  notification,
  healthPackage,
  healthArticles,
  myPackage,
  payment,
  historyPackage,
  announcement,
  qar,
  csat,
  app,
};
