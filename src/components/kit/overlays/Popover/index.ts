export {computeHorizontalShift, computeVerticalShift} from './computeShift';
export {Popover, type PopoverProps} from './Popover';
export {PopoverWithMeasuredContent} from './PopoverWithMeasuredContent';
export type {PopoverWithMeasuredContentProps} from './types';
