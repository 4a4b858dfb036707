import { Assessment } from './Assessment';
import { Appointment, SelectDate, SelectTime, SelectZone } from './bookingTiles';
import { ClinicTopRank } from './ClinicTopRank';
import { DashLine } from './DashLine';
import { Default } from './Default';
import { Doctor } from './Doctor';
import { homeCard } from './homeCards';
import { Hospital, HospitalLogo } from './hospitalTiles';
import { MyProfile } from './MyProfile';
import { NotFound } from './NotFound';
import { PackageCard } from './PackageCard';
import { TrackingRequest } from './TrackingRequest';
import { TrackingRequestQAR } from './TrackingRequestQAR';

export const Cards = {
  PackageCard,
  Default,
  NotFound,
  MyProfile,
  Doctor,
  SelectDate,
  SelectTime,
  SelectZone,
  Appointment,
  SmartNavigations: homeCard('SmartNavigations'),
  QueNavigation: homeCard('QueNavigation'),
  Hospital,
  HospitalLogo,
  TrackingRequest,
  Assessment,
  DashLine,
  ClinicTopRank,
  TrackingRequestQAR,
} as const;

export { provideHomeCards } from './homeCards';
export { RenderStatus, RenderStatusIcons } from './trackingViews';
