export default {
  memberCard: 'บัตรสมาชิก',
  buttonMemberBrevant: 'ดูสิทธิพิเศษสำหรับสมาชิกบัตร Brevant',
};
