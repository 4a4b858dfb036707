/** For all hospitals that have no number of their own. */
export const CALL_CENTRE = '5150';
