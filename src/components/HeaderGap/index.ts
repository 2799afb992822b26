export {HeaderGap} from './HeaderGap';
