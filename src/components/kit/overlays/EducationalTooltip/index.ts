export type {EducationalTooltipProps} from './BaseEducationalTooltip';
export {EducationalTooltip} from './EducationalTooltip';
