import type { MasterVaccine, VaccineRow } from '@/components/Accordion/types';
import type { RiskCondition } from '@/screens/shared/records/listFalse';
import type { Id } from '@/services/types/core';
import type { Member, MemberChoice } from '@/services/types/family';
import type {
  AnnualReport,
  Checkup,
  LabComparison,
  LabEpisode,
  Medicine,
  MedicineVisit,
  VaccineRecord,
} from '@/services/types/health';

/** The lab history by date, or nothing for the check-ups of the user. */
export type LabSource = 'LABCOMPARE' | '';

/** What each screen of the health records takes. */
export interface MyHealthParams {
  MyHealthStack: undefined;
  MyHealthDetails: { titleTh?: string; titleEn?: string } | undefined;
  /** A member's own record, not the one that the other screens take. */
  MyHealthResults: { member?: Member | null; listReport?: AnnualReport[] | null } | undefined;
  MyHealthResultsDetails: {
    checkup_no?: string;
    patient_id?: Id;
    doctor_details?: Checkup['doctor'];
    member?: Member | null | '';
    /** The section to open. */
    showPage?: 'DoctorResult' | 'VitalSigns' | 'ResultsLabs' | 'RadiologicalEffects';
  };
  AnnualHealthExamReport: { listReport?: AnnualReport[] | null } | undefined;
  ListLabResultCompare: undefined;
  LabListMenu: { dataList?: Checkup[] | LabComparison; key?: LabSource; memberName?: string };
  ResultsLab: { type: string; headerColumnTable?: string } & MyHealthParams['LabListMenu'];
  ResultsVitalSign: { dataList?: Checkup[] };
  ResultsGraph: {
    data?: Checkup[] | LabComparison;
    /** A vital sign, or a group of lab values. */
    key?: string;
    isVital?: boolean;
    title?: string;
    unit?: string;
    /** The name of the lab test. */
    underGraph?: string;
    keyD?: LabSource;
    memberName?: string;
  };
  Imaging: { member?: MemberChoice } | undefined;
  XrayResults: { member?: MemberChoice } | undefined;
  XrayList: { member?: MemberChoice } | undefined;
  XrayDetails: { member?: MemberChoice } | undefined;
  LabResults: { member?: MemberChoice } | undefined;
  LabResultsList: { listLab?: LabEpisode[]; member?: MemberChoice };
  LabResultsDetails: { requestKey?: Id; clinic?: string; member?: MemberChoice };
  Medicine: { member?: MemberChoice } | undefined;
  MedicineList: { data: MedicineVisit; member?: MemberChoice };
  MedicineDetails: { detail: Medicine; mainData: MedicineVisit; memberName?: string };
  Vaccines: { member?: MemberChoice } | undefined;
  VaccinesList: { listQuiz?: RiskCondition[]; member?: MemberChoice };
  VaccinesSuggestDetails: { itemLab: VaccineRow | MasterVaccine };
  VaccinesHistoryDetails: { data: VaccineRecord; isEdit: boolean; listQuiz?: RiskCondition[]; memberName?: string };
  /** Without a record, for a new one. */
  AddVaccines: {
    data?: Partial<VaccineRecord> & { nameHospital?: string };
    listQuiz?: RiskCondition[];
    isEdit?: boolean;
  };
  Allergy: undefined;
}
