export {FLOATING_BUTTON_CLEARANCE, FloatingActionButtonAndPopover} from './FloatingActionButtonAndPopover';
