export {SkeletonViewLines} from './SkeletonViewLines';
