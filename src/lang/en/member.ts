export default {
  memberCard: 'Member card',
  description:
    'The Sorvana and Belmora hospital group offers special privileges to Brevant card holders throughout their membership, with treatment of international standard.',
  buttonMemberBrevant: 'See special privileges',
};
