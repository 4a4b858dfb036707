export { ClinicSearchResults, SearchField, useSearch } from './ClinicSearch';
export { BrandTiles, HospitalTiles } from './HospitalTiles';
export { PictureTile, PictureTileList, PictureTiles } from './PictureTiles';
export { EDGE, listContent, StepScreen, useLeave } from './StepScreen';
export { useCovered } from './useCovered';
export { useLoaded } from './useLoaded';
export { PictureChoice } from './PictureChoice';
export { useOnReturn } from './useOnReturn';
