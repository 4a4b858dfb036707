import type { Id } from '@/services/types/core';
import type { PackageOption, Package, PackageOrder } from '@/services/types/package';

/** What is to be paid: a cart, or with `is_repay` an order that has not been paid yet. */
export interface Purchase {
  /** Of the package, or of the order. */
  id: Id;
  /** As it is to be read. */
  sumTotal: string;
  package_items: PackageOption[];
  is_repay?: true;
  /** The buyer's record at the hospital that sells the package. */
  patientId?: Id;
}

type Details = { itemSelected?: Pick<Package, 'id'> } | undefined;

/** What each screen takes on the way from a package to its order. */
export interface PackageParams {
  Package: undefined;
  PackageDetails: Details;
  MyFavoritePackageDetails: Details;
  /** The options that the person wants are those with `check`. */
  MyCart: { itemSelected: Omit<Package, 'package_items'> & { package_items: PackageOption[]; itemCount: number } };
  MyCartConFirm: { itemSelected?: Purchase } | undefined;
  MyCartCheckout: { itemSelected: Purchase };
  /** An error leads back to the checkout; `onPress` follows a success. */
  ResultCheckoutCart: { type: 'success' | 'error'; onPress?: () => void };
  PurchaseOrder: {
    nameTitle: string;
    orderId: Id;
    patientId?: Id;
    /** What is known of the order already. */
    detailsOrderItem?: PackageOrder;
    fromHistory: boolean;
  };
}
