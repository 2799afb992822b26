export {NoDropZone} from './NoDropZone';
