export {DropdownButton} from './DropdownButton';
export {isRHPVisibleSelector, willAlertModalBecomeVisibleSelector} from './modalSelectors';
