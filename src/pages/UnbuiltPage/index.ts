export {UnbuiltPage} from './UnbuiltPage';
