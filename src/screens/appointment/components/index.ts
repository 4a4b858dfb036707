export { ClinicSearchResults, useSearch } from './ClinicSearch';
export { BrandTiles, HospitalTiles } from './HospitalTiles';
export { PictureTile, PictureTileList, PictureTiles } from './PictureTiles';
export { PictureChoice } from './PictureChoice';
