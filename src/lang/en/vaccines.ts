export default {
  chooseMoreOneChoice: 'Choose one more choice',
  doseDetails: 'Dose {{dose}}',
  plsSelectDisease: 'Please select your current condition or disease.',
  refTheInfectious: 'Ref The Infectious Disease Association of Thailand',
  usedVaccine: ' Received : {{dateTime}}',
  doYouWantDelete: 'Do you want to delete this vaccine?',
  afterConfirmationImmediately: 'After confirmation the vaccine will be canceled immediately.',
  quantityVaccines: 'Remaining amount : {{quantity}} Dose',
  dose: 'Dose {{count}}/{{total}} ',
  information24hr: 'Show the record of your vaccination within 5 years',
  suggest5years:
    'All recommended vaccine packages are based on the analysis of your vaccination record in the hospital only',
  form: {
    chooseDateVaccine: 'DD/MM/YY',
  },
  assignment: {
    pregnancy: 'Pregnancy',
    hivInfection: 'HIV infection CD4 ≥ 15% And ≥200mm3',
    ESRD: 'Kidney failure, End-stage renal disease or on dialysis',
    lungDisease: 'Heart or lung disease',
    chronicLiverDisease: 'Chronic liver disease',
    diabetes: 'Diabetes',
    menWhoSexWithMen: 'Men who have sex with men',
    none: 'None of the above conditions',
  },
};
