export {HybridAppHandler} from './HybridAppHandler';
