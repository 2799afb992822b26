export {PriorityModeController} from './PriorityModeController';
