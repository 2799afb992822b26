export {MultiSelectPopup} from './MultiSelectPopup';
export {PopupFrame} from './PopupFrame';
export {SingleSelectPopup} from './SingleSelectPopup';
