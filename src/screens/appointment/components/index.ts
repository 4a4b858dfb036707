export { ClinicSearchResults, useSearch } from './ClinicSearch';
export { BrandTiles } from './BrandTiles';
export { PictureTile, PictureTileList, PictureTiles } from './PictureTiles';
export { PictureChoice } from './PictureChoice';
