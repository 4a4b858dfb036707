export default {
  myHealthPackeage: 'Health Package',
  packagesforYou: 'Packages for You',
  allPackages: 'All Packages',
  packageDetails: 'Package Details',
  labelSeach: 'Find health packages',
  validUnit: 'Valid Unit {{date}}',
  canBuyUntil: 'Can receive service {{start_date}} - {{end_date}}',
  usageUntil: 'Service available until {{start_date}} - {{end_date}}',
  availableAt: 'Available at',
  buyNow: 'Buy Now',
};
