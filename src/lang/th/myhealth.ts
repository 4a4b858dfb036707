export default {
  resultTest15Days: 'ผลตรวจสุขภาพจะแสดงหลังเข้ารับบริการตรวจภายใน 15 วัน',
  healthExamReportYear: 'ผลการตรวจสุขภาพประจำปี {{year}}',
  healthExamReportYearCheckup: 'สุขภาพประจำปี {{year}}',
  dayMeetDoctor: 'วันที่มาพบแพทย์',
  dayAdmit: 'วันที่ Admit',
  noDataVitaro: 'ไม่พบผลตรวจสุขภาพ',
  enterFilePassword: 'กรอกรหัสผ่านไฟล์',
  wrongPassword: 'รหัสผ่านผิด กรุณากรอกใหม่อีกครั้ง',
  noAccessCheckup: 'คุณไม่ได้รับความยินยอมให้เข้าถึงข้อมูลสุขภาพ\nกรุณาขอคำยินยอมจากสมาชิกเพื่อดูข้อมูล',
  cdRequest: {
    sentRequest: 'ส่งคำขอเรียบร้อยแล้ว',
    sentRequestDetail: 'กรุณารอการยืนยันจากเจ้าหน้าที่โรงพยาบาล',
  },
  myMedicine: {
    noData: 'ไม่พบข้อมูล',
  },
  myImage: {
    unableDisplayImage: 'เนื่องจากภาพมีจำนวนมาก ไม่สามารถแสดงภาพได้',
    doyouwanttosubmitaCDrequest: 'คุณต้องการส่งคำขอ CD ใช่หรือไม่ ?',
    pleaseconfirmthesubmissionofthisrequest: 'กรุณายืนยันการส่งคำขอในครั้งนี้',
    form: {
      errorEmail: 'โปรดระบุอีเมลให้ถูกต้อง',
    },
    deliveryCard: {
      no_information_found: 'ผู้ป่วยไม่มีการตรวจของแผนกรังสีวิทยา',
      change_delivery_destination: 'ผู้ป่วยเปลี่ยนแปลงช่องทางการขอรับภาพแล้ว',
      status: {
        cancelled_at: 'คำขอของคุณถูกยกเลิก',
        fail_at: 'นำจ่ายพัสดุไม่สำเร็จ',
        fail_at_email: 'จัดส่งอีเมลไม่สำเร็จ',
        success_at_cd: 'นำจ่ายพัสดุสำเร็จ',
        success_at_email: 'จัดส่งอีเมลเรียบร้อยแล้ว',
        allocate_at: 'ทางโรงพยาบาลได้รับคำขอของท่านแล้ว',
        pickup_at: 'พัสดุกำลังดำเนินการจัดส่ง',
      },
    },
  },
  labCompare: {
    graph: {
      history: 'ผลตรวจ {{labHeader}} ทั้งหมด',
    },
    latestResult: 'ผลตรวจล่าสุด',
    Systolic: 'ความดันตัวบน',
    Diastolic: 'ความดันตัวล่าง',
    resultsDate: 'วันที่ตรวจ: ',
    normalRange: 'ค่าปกติของ',
  },
};
