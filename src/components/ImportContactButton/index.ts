export {ImportContactButton} from './ImportContactButton';
