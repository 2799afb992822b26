export {computeHorizontalShift, computeVerticalShift} from './computeShift';
export {Popover} from './Popover';
export {PopoverWithMeasuredContent} from './PopoverWithMeasuredContent';
