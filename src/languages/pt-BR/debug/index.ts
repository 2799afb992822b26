export {debug} from './debug';
export {troubleshoot} from './troubleshoot';
