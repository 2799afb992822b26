export {travel} from './travel';
