import type { Assessment, AssessmentResult } from '@/services/types/assessment';
import { accountByKey } from '../accounts';
import { assessments as all, type HospitalAssessment } from '../data/assessments';
import { found, holds, ok, Refusal, type Routes } from '../routes';
import { at } from '../time';
import { kept, personNamed, type Person, type World } from '../world';

interface Answered {
  id: number;
  person: Person['uuid'];
  assessment: HospitalAssessment;
  points: number;
  created_at: string;
}

const answered = kept((world: World): Answered[] => {
  const person = personNamed(world, 'adult').uuid;
  const [stress, , eating] = all;
  return [
    { id: 8002, person, assessment: stress, points: 6, created_at: at(-12, '19:40') },
    { id: 8001, person, assessment: eating, points: 3, created_at: at(-75, '08:05') },
  ];
});

const resultOf = ({ id, assessment, points, created_at }: Answered): AssessmentResult => {
  const { questions: _, hospital: __, results, id: assessment_id, ...shown } = assessment;
  const summary = results.find(({ from }) => points >= from)?.summary;
  return { ...shown, id, assessment_id, created_at, summary_th: summary?.[0], summary_en: summary?.[1] };
};

const today = (): string => new Date().toDateString();

export const assessments: Routes = {
  'GET /user-api/accounts/{accountKey}/assessments': ({ world, person, params, query }) => {
    const { key } = accountByKey(params.accountKey);
    const clinicIds = query.clinic_ids?.split(',');
    const offered = all.filter(
      ({ hospital, target, clinic, name_th, name_en }) =>
        hospital === key &&
        target === (query.target ?? target) &&
        (!clinicIds || clinicIds.includes(String(clinic?.id))) &&
        holds(query.keyword, name_th, name_en),
    );
    return ok<Assessment[]>(
      offered.map(({ questions: _, hospital: __, results: ___, clinic: ____, ...assessment }) => ({
        ...assessment,
        today_assessments_count: answered(world).filter(
          (one) =>
            one.person === person.uuid &&
            one.assessment.id === assessment.id &&
            new Date(one.created_at).toDateString() === today(),
        ).length,
      })),
    );
  },

  'GET /user-api/assessments/{assessmentId}': ({ params }) => {
    const { hospital: _, results: __, ...assessment } = found(all.find(({ id }) => String(id) === params.assessmentId));
    return ok<Assessment>(assessment);
  },

  'GET /user-api/users/me/assessments': ({ world, person, query }) =>
    ok<AssessmentResult[]>(
      answered(world)
        .filter(({ assessment, ...one }) => one.person === person.uuid && assessment.hospital === query.account_key)
        .map(resultOf),
    ),

  'POST /user-api/users/me/assessments': ({ world, person, body }) => {
    const assessment = found(all.find(({ id }) => id === body.assessment_id));
    const points = assessment.questions.map(({ answers }, place) =>
      answers.findIndex(({ id }) => id === body.answers?.[place]?.id),
    );
    if (points.includes(-1)) throw new Refusal(400, 'BAD_REQUEST', 'Every question needs one of its answers');
    const list = answered(world);
    const id = Math.max(...list.map((one) => one.id)) + 1;
    list.unshift({
      id,
      person: person.uuid,
      assessment,
      points: points.reduce((sum, point) => sum + point, 0),
      created_at: new Date().toISOString(),
    });
    return ok({ id });
  },

  'GET /user-api/users/me/assessments/{resultId}': ({ world, person, params }) =>
    ok<AssessmentResult>(
      resultOf(found(answered(world).find((one) => one.person === person.uuid && String(one.id) === params.resultId))),
    ),
};
