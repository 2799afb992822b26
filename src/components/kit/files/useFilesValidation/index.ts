export {useFilesValidation} from './useFilesValidation';
