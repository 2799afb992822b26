export {EducationalTooltip} from './EducationalTooltip';
