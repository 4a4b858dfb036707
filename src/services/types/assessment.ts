import type { Clinic } from './appointment';
import type { Id, Localised } from './core';

export interface AssessmentAnswer extends Localised<'label'> {
  id: Id;
  /** Shown, but not to be chosen. */
  disabled?: boolean;
}

export interface AssessmentQuestion extends Localised<'label'> {
  id: Id;
  answers?: AssessmentAnswer[] | null;
}

export interface Assessment extends Localised<'name'>, Localised<'description'> {
  id: Id;
  image_uri?: string | null;
  /** "evaluation" has a score; everything else is a survey. */
  type?: 'evaluation' | 'survey' | (string & {});
  questions_count?: number;
  /** Comes with one assessment, not with the list. */
  questions?: AssessmentQuestion[] | null;
  today_assessments_count?: number;
}

export interface AssessmentBody {
  assessment_id: Id;
  answers: { id: Id }[];
}

export interface AssessmentResult extends Localised<'name'>, Localised<'description'>, Localised<'summary'> {
  id: Id;
  assessment_id?: Id;
  image_uri?: string | null;
  type?: 'evaluation' | 'survey' | (string & {});
  questions_count?: number;
  created_at?: string | null;
  target?: 'general' | 'appointment' | (string & {});
  /** The clinic that the result recommends. */
  clinic?: Clinic | null;
}
