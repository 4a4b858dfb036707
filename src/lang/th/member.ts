export default {
  memberCard: 'บัตรสมาชิก',
  description:
    'กลุ่มโรงพยาบาล Sorvana และ Belmora\nมอบสิทธิพิเศษให้แก่ผู้ถือบัตร Brevant\nตลอดอายุการเป็นสมาชิก\nพร้อมการรักษาที่ได้มาตรฐานสากล',
  buttonMemberBrevant: 'ดูสิทธิพิเศษสำหรับสมาชิกบัตร Brevant',
};
