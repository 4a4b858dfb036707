export default {
  memberCard: 'Member card',
  buttonMemberBrevant: 'See special privileges',
};
