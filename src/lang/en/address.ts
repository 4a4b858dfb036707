export default {
  myAddress: 'My Address',
};
