export {domain} from './domain';
