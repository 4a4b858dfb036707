import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { route, type RouteEntry } from '../shared/route';

export { PinCodeHealth } from '../shared/pin';
export const MyHealthHome = lazyScreen(() => import('./MyHealthHome/MyHealthHome'));
export const MyHealthDetails = lazyScreen(() => import('./MyHealthDetails'));
export const MyHealthResults = lazyScreen(() => import('./checkups/MyHealthResults'));
export const MyHealthResultsDetails = lazyScreen(() => import('./checkups/MyHealthResultsDetails'));
export const ListLabResultCompare = lazyScreen(() => import('./comparison/ListLabResultCompare'));
export const LabListMenu = lazyScreen(() => import('./comparison/LabListMenu'));
export const ResultsGraph = lazyScreen(() => import('./comparison/ResultsGraph'));
export const ResultsVitalSign = lazyScreen(() => import('./comparison/ResultsVitalSign'));
export const ResultsLab = lazyScreen(() => import('./comparison/ResultsLab'));
export const AnnualHealthExamReport = lazyScreen(() => import('./checkups/AnnualHealthExamReport'));
export const LabResult = lazyScreen(() => import('./labs/LabResult'));
export const LabResultList = lazyScreen(() => import('./labs/LabResultList'));
export const LabResultDetails = lazyScreen(() => import('./labs/LabResultDetails'));
export const Medicine = lazyScreen(() => import('./medicines/Medicine'));
export const MedicineList = lazyScreen(() => import('./medicines/MedicineList'));
export const MedicineDetails = lazyScreen(() => import('./medicines/MedicineDetails'));
export const Vaccines = lazyScreen(() => import('./vaccines/Vaccines'));
export const VaccinesList = lazyScreen(() => import('./vaccines/VaccinesList'));
export const VaccinesHistoryDetails = lazyScreen(() => import('./vaccines/VaccinesHistoryDetails'));
export const VaccinesSuggestDetails = lazyScreen(() => import('./vaccines/VaccinesSuggestDetails'));
export const AddVaccines = lazyScreen(() => import('./vaccines/AddVaccines'));
export const Allergy = lazyScreen(() => import('./allergies/Allergy'));
export const MedicalCertificate = lazyScreen(() => import('./MedicalCertificate'));

export const myHealthRoutes: RouteEntry[] = [
  route(ROUTER_PATH.MYHEALTH_STACK.DETAILS, MyHealthDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.MAIN, MyHealthResults),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.DETAILS, MyHealthResultsDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.LIST_LAB_RESULTS_COMPARE, ListLabResultCompare),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.ANNUAL_HEALTH_EXAM_REPORT, AnnualHealthExamReport),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.RESULTS_LAB, ResultsLab),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.RESULTS_VITAL_SIGN, ResultsVitalSign),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.LAB_LIST_MENU, LabListMenu),
  route(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.RESULTS_GRAPH, ResultsGraph),
  route(ROUTER_PATH.MYHEALTH_STACK.LAB_RESULTS.MAIN, LabResult),
  route(ROUTER_PATH.MYHEALTH_STACK.LAB_RESULTS.LAB_RESULTS_LIST, LabResultList),
  route(ROUTER_PATH.MYHEALTH_STACK.LAB_RESULTS.LAB_RESULTS_DETAILS, LabResultDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.MEDICINE.MAIN, Medicine),
  route(ROUTER_PATH.MYHEALTH_STACK.MEDICINE.MEDICINE_LIST, MedicineList),
  route(ROUTER_PATH.MYHEALTH_STACK.MEDICINE.MEDICINE_DETAILS, MedicineDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.VACCINES.MAIN, Vaccines),
  route(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_LIST, VaccinesList),
  route(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_HISTORY_DETAILS, VaccinesHistoryDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_SUGGEST_DETAILS, VaccinesSuggestDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.VACCINES.ADD_VACCINES, AddVaccines),
  route(ROUTER_PATH.MYHEALTH_STACK.ALLERGY.MAIN, Allergy),
  route(ROUTER_PATH.MYHEALTH_STACK.MEDICAL_CERTIFICATE.MAIN, MedicalCertificate),
];
