export {DropdownButton, type DropdownButtonProps} from './DropdownButton';
export {isRHPVisibleSelector, willAlertModalBecomeVisibleSelector} from './modalSelectors';
