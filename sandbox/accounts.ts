import { type Hospital, hospitals } from './data/hospitals';
import { found } from './routes';

const refuseOthers = (hospital?: Hospital): Hospital => found(hospital, 'ACCOUNT_NOT_FOUND');

/** The hospital that a path of the health API names. What is no hospital's key, as the id of a clinic, is refused. */
export const accountByKey = (name: string): Hospital => refuseOthers(hospitals.find(({ key }) => key === name));

/** The same for the teleconsultation platform, which goes by their ids. */
export const accountById = (name: string): Hospital => refuseOthers(hospitals.find(({ id }) => String(id) === name));
