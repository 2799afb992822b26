export {debug} from './debug';
