export default {
  noDataUri: 'No information \n Please contact the hospital at 5150.',
};
