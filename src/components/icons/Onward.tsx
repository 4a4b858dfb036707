import { Arrow } from './pictures';

/** At the end of a row: a press on the row leads on. */
export const Onward = () => <Arrow rotate={180} width={14} height={14} />;
