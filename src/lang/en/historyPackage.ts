export default {
  historyPackage: 'Purchase History',
  listPackage: 'List package',
  orderSummary: 'Order summary',
};
