export {ImageSVG, type ImageSVGProps} from './ImageSVG';
