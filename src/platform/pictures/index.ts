export {cropOrRotateImage} from './cropOrRotateImage';
export {getFileSize, getSize} from './measure';
export type {PictureSize, PictureStep, SavedPicture} from './types';
