/*
 * Serves a satisfaction survey whose features and questions are fixed, while the answers collect
 * on the survey that the person holds. An answer is taken only as long as that survey exists and
 * its id matches; deleting the survey ends this, and later answers are refused.
 */
import { ok, Refusal, type Routes } from '../routes';

const feature = (key: string, name_th: string, name_en: string) => ({ key, name_th, name_en });

const features = [
  feature('appointment', 'นัดหมายแพทย์', 'Appointments'),
  feature('lab', 'ผลตรวจทางห้องปฏิบัติการ', 'Lab results'),
  feature('payment', 'ชำระค่ารักษาพยาบาล', 'Payments'),
  feature('queue', 'ติดตามคิว', 'Queue'),
  feature('tele', 'ปรึกษาแพทย์ออนไลน์', 'Teleconsultation'),
  feature('package', 'แพ็กเกจตรวจสุขภาพ', 'Check-up packages'),
  feature('family', 'ดูแลสมาชิกในครอบครัว', 'Family'),
];

/**
 * The order becomes the last digit of the uuid, so it must be unique and below 10: 3 ends in 0003,
 * while 10 would make the uuid one character too long.
 */
const question = (order: number, type: string, question_th: string, question_en: string) => ({
  order,
  type,
  uuid: `c1d2e3f4-0000-4000-8000-00000000000${order}`,
  parent_uuid: null,
  is_answer_falg: type === 'closed_ended',
  question_th,
  question_en,
  description_th: '',
  description_en: '',
});

const questions = [
  question(1, 'closed_ended', 'ท่านพึงพอใจกับแอปพลิเคชันหรือไม่', 'Are you happy with the app?'),
  question(2, 'closed_ended', 'ท่านหาสิ่งที่ต้องการได้ง่ายหรือไม่', 'Do you find what you need?'),
  question(3, 'closed_ended', 'ท่านจะแนะนำแอปพลิเคชันนี้ให้คนใกล้ชิดหรือไม่', 'Would you recommend the app to your family?'),
  question(4, 'features', 'ท่านชอบบริการใดมากที่สุด', 'What do you like best?'),
  question(5, 'features', 'บริการใดควรปรับปรุง', 'What should we improve?'),
];

export const survey: Routes = {
  'GET /user-api/csat/features': () => ok(features),
  'GET /user-api/csat/questions': () => ok(questions),

  'POST /user-api/csat': ({ person, body }) => {
    const asked = questions.some(({ uuid }) => uuid === body.question_uuid);
    if (!person.survey || person.survey.uuid !== body.survey_uuid || !asked) throw new Refusal(400, 'SURVEY_NOT_FOUND');
    // A false answer stays false, and only a missing one becomes null. A second answer to the same
    // question is added, not swapped in.
    person.survey.answers.push({ question_uuid: body.question_uuid, is_answer: body.is_answer ?? null });
    return ok({});
  },

  'DELETE /user-api/csat': ({ person, query }) => {
    // Another id leaves the survey in place and still gets a plain success.
    if (person.survey?.uuid === query.survey_uuid) delete person.survey;
    return ok({});
  },
};
