import type { Assessment, AssessmentQuestion } from '@/services/types/assessment';
import { clinics } from './clinics';
import { hospitals, type Hospital } from './hospitals';

type Texts = [th: string, en: string];

interface Draft {
  name: Texts;
  description: Texts;
  picture: string;
  type: 'evaluation' | 'survey';
  /** Whoever chooses the n-th answer gets n points, from 0. */
  answers: Texts[];
  questions: Texts[];
  /** From how many points a result holds, the highest first. */
  results?: { from: number; summary: Texts }[];
  /** The place among the hospital's clinics of the one that a result recommends. */
  clinic?: number;
  /** Asked when that clinic is booked, not offered on the home screen. */
  isForBooking?: boolean;
}

const OFTEN: Texts[] = [
  ['ไม่เคย', 'Never'],
  ['บางครั้ง', 'Sometimes'],
  ['บ่อยครั้ง', 'Often'],
  ['เป็นประจำ', 'Always'],
];
const NO_YES: Texts[] = [
  ['ไม่ใช่', 'No'],
  ['ใช่', 'Yes'],
];

const drafts: Draft[] = [
  {
    name: ['แบบประเมินความเครียด', 'Stress check'],
    description: [
      'ในช่วงสองถึงสี่สัปดาห์ที่ผ่านมา ท่านมีอาการเหล่านี้บ่อยเพียงใด ใช้เวลาประมาณหนึ่งนาที',
      'How often have you felt this way over the past two to four weeks? It takes about a minute.',
    ],
    picture: 'sleep',
    type: 'evaluation',
    answers: OFTEN,
    questions: [
      ['มีปัญหาการนอน นอนไม่หลับ หรือนอนมาก', 'Trouble sleeping, or sleeping too much'],
      ['มีสมาธิน้อยลง', 'Finding it hard to concentrate'],
      ['หงุดหงิด กระวนกระวาย ว้าวุ่นใจ', 'Feeling irritable, restless or uneasy'],
      ['รู้สึกเบื่อ เซ็ง', 'Feeling bored or fed up'],
      ['ไม่อยากพบปะผู้คน', 'Not wanting to meet people'],
    ],
    results: [
      {
        from: 8,
        summary: [
          'ท่านมีความเครียดสูง แนะนำให้พบแพทย์เพื่อรับคำปรึกษา',
          'Your stress level is high. We recommend that you talk to a doctor.',
        ],
      },
      {
        from: 5,
        summary: [
          'ท่านมีความเครียดปานกลาง ลองพักผ่อนและออกกำลังกาย หากไม่ดีขึ้นควรพบแพทย์',
          'Your stress level is moderate. Rest and exercise help; see a doctor if it does not get better.',
        ],
      },
      {
        from: 0,
        summary: ['ท่านมีความเครียดน้อย ดูแลตัวเองต่อไปนะคะ', 'Your stress level is low. Keep taking care of yourself.'],
      },
    ],
    clinic: 0,
  },
  {
    name: ['แบบประเมินความเสี่ยงโรคหัวใจและหลอดเลือดสำหรับผู้ที่มีอายุ 40 ปีขึ้นไป', 'Heart and blood vessel risk from the age of 40'],
    description: [
      'รู้ความเสี่ยงของท่านก่อนที่จะมีอาการ แบบประเมินนี้ไม่ใช่การวินิจฉัยโรค',
      'Know your risk before there are symptoms. This is not a diagnosis.',
    ],
    picture: 'heart',
    type: 'evaluation',
    answers: NO_YES,
    questions: [
      ['ท่านสูบบุหรี่ หรือเลิกสูบมาไม่ถึงหนึ่งปี ใช่หรือไม่', 'Do you smoke, or did you stop less than a year ago?'],
      ['แพทย์เคยบอกว่าท่านมีความดันโลหิตสูงหรือไม่', 'Has a doctor ever told you that your blood pressure is high?'],
      [
        'พ่อ แม่ พี่ หรือน้องของท่าน มีใครเป็นโรคหัวใจก่อนอายุ 55 ปีหรือไม่',
        'Did a parent, brother or sister of yours have heart disease before the age of 55?',
      ],
    ],
    results: [
      { from: 1, summary: ['ท่านมีความเสี่ยง ควรตรวจหัวใจกับแพทย์', 'You are at risk. Please have your heart examined.'] },
      { from: 0, summary: ['ท่านมีความเสี่ยงต่ำ', 'Your risk is low.'] },
    ],
    clinic: 1,
  },
  {
    name: ['แบบสอบถามพฤติกรรมการกิน', 'Eating habits'],
    description: [
      'คำตอบของท่านช่วยให้นักโภชนาการเตรียมคำแนะนำที่เหมาะกับท่าน',
      'Your answers help our dietitians prepare advice that suits you.',
    ],
    picture: 'food',
    type: 'survey',
    answers: OFTEN,
    questions: [
      ['ท่านรับประทานอาหารเช้าบ่อยเพียงใด', 'How often do you eat breakfast?'],
      ['ท่านรับประทานผักและผลไม้บ่อยเพียงใด', 'How often do you eat vegetables and fruit?'],
    ],
  },
  {
    name: ['แบบคัดกรองก่อนพบแพทย์โรคหัวใจ', 'Before you see a heart doctor'],
    description: [
      'คำตอบช่วยให้แพทย์เตรียมการตรวจที่เหมาะกับท่าน',
      'Your answers help the doctor prepare the right examination.',
    ],
    picture: 'heart',
    type: 'evaluation',
    answers: NO_YES,
    questions: [
      ['ท่านเจ็บหน้าอกขณะออกแรงหรือไม่', 'Does your chest hurt when you exert yourself?'],
      ['ท่านเหนื่อยง่ายกว่าปกติหรือไม่', 'Do you tire more easily than usual?'],
    ],
    results: [{ from: 0, summary: ['คลินิกหัวใจเหมาะกับอาการของท่าน', 'The heart clinic is right for you.'] }],
    clinic: 1,
    isForBooking: true,
  },
];

export interface HospitalAssessment extends Assessment {
  id: number;
  hospital: Hospital['key'];
  questions: (AssessmentQuestion & { answers: { id: number }[] })[];
  target: 'general' | 'appointment';
  clinic?: (typeof clinics)[number];
  results: NonNullable<Draft['results']>;
}

const label = ([label_th, label_en]: Texts) => ({ label_th, label_en });

export const assessments: HospitalAssessment[] = hospitals.flatMap((hospital) =>
  drafts.map((draft, place) => {
    const id = hospital.id * 10 + place;
    return {
      id,
      hospital: hospital.key,
      name_th: draft.name[0],
      name_en: draft.name[1],
      description_th: draft.description[0],
      description_en: draft.description[1],
      image_uri: `sandbox://files/cover/${draft.picture}.png?width=720`,
      type: draft.type,
      questions_count: draft.questions.length,
      questions: draft.questions.map((question, at) => ({
        id: id * 100 + at,
        ...label(question),
        answers: draft.answers.map((answer, points) => ({ id: (id * 100 + at) * 10 + points, ...label(answer) })),
      })),
      target: draft.isForBooking ? 'appointment' : 'general',
      clinic: clinics.filter(({ account }) => account.key === hospital.key)[draft.clinic ?? -1],
      results: draft.results ?? [],
    };
  }),
);
