import type { Localised } from './core';

export interface CsatFeature extends Localised<'name'> {
  key: string;
}

export interface CsatQuestion extends Localised<'question'>, Localised<'description'> {
  uuid: string;
  parent_uuid?: string | null;
  /** The server spells it so. */
  is_answer_falg?: boolean | null;
  /** "closed_ended" asks for yes or no, everything else for features. */
  type?: 'closed_ended' | (string & {});
  order?: number;
}

export interface CsatAnswer {
  survey_uuid?: string;
  question_uuid?: string;
  is_answer?: boolean | null;
  answers?: { features: string[] };
}
