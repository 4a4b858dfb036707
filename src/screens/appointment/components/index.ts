export { BrandTiles } from './BrandTiles';
export { ClinicSearchResults, useSearch } from './ClinicSearch';
export { DoctorChoice } from './DoctorChoice';
export { PictureChoice } from './PictureChoice';
export { PictureTileList, PictureTiles } from './PictureTiles';
