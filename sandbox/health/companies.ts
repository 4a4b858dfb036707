import type { CompanyPackage, ContractCompany } from '@/services/types/appointment';
import { accountByKey } from '../accounts';
import { found, holds, ok, type Routes } from '../routes';
import type { HospitalRecord } from '../world';
import { readableRecord } from './readable';

type Company = ContractCompany & { id: number; account_key: string };

const company = (id: number, account_key: string, code: string, name: string, is_can_checkup = true): Company => ({
  id,
  name,
  code,
  account_key,
  is_active: true,
  is_can_checkup,
});

const companies: Company[] = [
  company(501, 'sv1', 'SIAMRIVER', 'บริษัท สยามริเวอร์ โลจิสติกส์ จำกัด'),
  company(502, 'sv1', 'LOTUSTECH', 'บริษัท โลตัสเทค ซอฟต์แวร์ จำกัด'),
  company(503, 'sv1', 'BANGNASTEEL', 'บริษัท บางนาสตีล จำกัด', false),
  company(511, 'bm1', 'LOTUSTECH', 'บริษัท โลตัสเทค ซอฟต์แวร์ จำกัด'),
  company(521, 'bm3', 'PRACHUAP', 'บริษัท ประจวบคีรีขันธ์อุตสาหกรรมอาหารแช่เยือกแข็งและห้องเย็นนานาชาติ จำกัด (มหาชน)'),
];

export const companyNamed = (id: unknown): Company | null => companies.find((one) => one.id === Number(id)) ?? null;

/** The companies that pay for the holder of a hospital record. */
const PAID_BY: Record<HospitalRecord['id'], Company['id'][]> = { 9001: [501, 502], 9002: [511], 9011: [521] };

const named = ([name_th, name_en]: [string, string]) => ({ name_th, name_en });

const basicPackage: CompanyPackage = {
  price_limit: 3000,
  standard_packages: [
    {
      labs: (
        [
          ['ความสมบูรณ์ของเม็ดเลือด (CBC)', 'Complete blood count (CBC)'],
          ['ระดับน้ำตาลในเลือด', 'Fasting blood sugar'],
          ['ไขมันในเลือด: คอเลสเตอรอล ไตรกลีเซอไรด์ HDL และ LDL', 'Blood lipids: cholesterol, triglycerides, HDL and LDL'],
          ['การทำงานของไต', 'Kidney function'],
        ] satisfies [string, string][]
      ).map(named),
      treatments: [named(['ตรวจร่างกายโดยแพทย์', 'Physical examination by a doctor'])],
      xrays: [named(['เอกซเรย์ปอด', 'Chest X-ray'])],
    },
  ],
  quota_packages: [
    { name: 'อัลตราซาวด์ช่องท้องส่วนบน', total_price: 1800 },
    { name: 'ตรวจคลื่นไฟฟ้าหัวใจ (EKG)', total_price: 450 },
    { name: 'ตรวจคัดกรองมะเร็งตับ (AFP)', total_price: 620.5 },
  ],
  company_provides: [{ name: 'วัคซีนไข้หวัดใหญ่ 4 สายพันธุ์', total_price: 0 }],
  packages_supplement: [{ name: 'ตรวจความหนาแน่นของกระดูก', total_price: 2500 }],
};

const packages: Record<Company['id'], CompanyPackage> = {
  501: basicPackage,
  502: {
    standard_packages: [{ labs: [named(['ความสมบูรณ์ของเม็ดเลือด (CBC)', 'Complete blood count (CBC)'])] }],
    quota_packages_unlimit: [{ name: 'ตรวจสายตาโดยจักษุแพทย์', total_price: 900 }],
  },
  521: basicPackage,
};

export const contractCompanies: Routes = {
  'GET /user-api/accounts/{accountKey}/contract_companies': ({ params, query }) => {
    const { key } = accountByKey(params.accountKey);
    return ok<ContractCompany[]>(
      companies.filter(({ account_key, name }) => account_key === key && holds(query.keyword, name)),
    );
  },

  'GET /user-api/patients/{patientId}/contract_companies': (call) => {
    const paidBy = PAID_BY[readableRecord(call).id] ?? [];
    return ok<ContractCompany[]>(
      companies.filter(({ id, name }) => paidBy.includes(id) && holds(call.query.keyword, name)),
    );
  },

  'GET /user-api/patients/{patientId}/contract_companies/{companyId}': (call) => {
    const paidBy = PAID_BY[readableRecord(call).id] ?? [];
    const id = found(
      paidBy.find((one) => String(one) === call.params.companyId),
      'CONTRACT_COMPANY_NOT_FOUND',
    );
    return ok<CompanyPackage>(packages[id] ?? {});
  },
};
