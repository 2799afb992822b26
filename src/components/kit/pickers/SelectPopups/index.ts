export {MultiSelectPopup, type MultiSelectPopupProps} from './MultiSelectPopup';
export {PopupFrame} from './PopupFrame';
export {SingleSelectPopup, type SingleSelectPopupProps} from './SingleSelectPopup';
export type {SelectPopupItem} from './types';
