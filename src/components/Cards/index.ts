import { Assessment } from './Assessment';
import { Appointment, SelectDate, SelectTime, SelectZone } from './bookingTiles';
import { ClinicTopRank } from './ClinicTopRank';
import { DashLine } from './DashLine';
import { Default } from './Default';
import { Doctor } from './Doctor';
import { QueNavigation } from './homeCards/QueNavigation';
import { SmartNavigations } from './homeCards/SmartNavigations';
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
  SmartNavigations,
  QueNavigation,
  Hospital,
  HospitalLogo,
  TrackingRequest,
  Assessment,
  DashLine,
  ClinicTopRank,
  TrackingRequestQAR,
} as const;

export { RenderStatusIcons } from './trackingViews';
