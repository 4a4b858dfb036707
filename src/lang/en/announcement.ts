export default {
  showText: 'Do not show again',
};
