import { useParams } from '@/utils/navigation';
import { Doctors } from './Doctors';
import { useDoctors } from './useDoctors';

/** Whom the person can see online. */
const DoctorList = () => <Doctors list={useDoctors(useParams<'DoctorList'>())} />;

export default DoctorList;
