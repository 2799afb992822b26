export {PopoverWithMeasuredContent} from './PopoverWithMeasuredContent';
