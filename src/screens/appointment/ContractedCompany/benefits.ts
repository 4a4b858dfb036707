import type { CompanyPackage, CompanyPackageItem } from '@/services/types/appointment';
import type { Localised } from '@/services/types/core';

/** How the items of a key are paid for. */
const PAYMENT_TYPES: Record<string, string> = {
  quota_packages_unlimit: 'contractCompany.quotaPackagesUnLimit',
  quota_packages: 'contractCompany.quotaPackages',
  company_provides: 'contractCompany.companyProvides',
  packages_supplement: 'contractCompany.packagesSupplement',
};

const PROGRAMME_PARTS = ['labs', 'treatments', 'xrays'];

export interface AdditionalItems {
  key: string;
  /** Items of an unknown kind have no title. */
  typePayment?: string;
  lists: CompanyPackageItem[];
  /** The money that the company gives for these items together. */
  limit?: number | null;
}

export interface Benefits {
  /** What the company's standard check-up consists of. */
  listProgram: Localised<'name'>[];
  listAdditional: AdditionalItems[];
}

export const benefitsOf = (data?: CompanyPackage | null): Benefits => {
  const { price_limit, standard_packages, ...others } = data ?? {};
  const items = (value: unknown) => (Array.isArray(value) ? value : []);
  return {
    listProgram: Object.entries(standard_packages?.[0] ?? {}).flatMap(([part, value]) =>
      PROGRAMME_PARTS.includes(part) ? items(value) : [],
    ),
    listAdditional: Object.entries(others)
      .map(([key, value]) => ({
        key,
        typePayment: PAYMENT_TYPES[key],
        lists: items(value),
        limit: key === 'quota_packages' ? price_limit : undefined,
      }))
      .filter(({ lists }) => lists.length),
  };
};
