import { Default } from './Default';
import { QarBgHome } from './QarBgHome';
import { QarDoctorCard } from './QarDoctorCard';
import { SwiperImage } from './SwiperImage';
import { UploadImageProfile } from './UploadImageProfile';

export const Images = { Default, SwiperImage, UploadProfile: UploadImageProfile, QarDoctorCard, QarBgHome } as const;

export { Pagination } from './Pagination';
