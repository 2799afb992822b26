export {PlaceRow} from './PlaceRow';
export {getCountryName, getCountryNames, getStateName, getStateNames} from './placeNames';
export {CountrySelectorModal, type PlaceOption, StateSelectorModal} from './selectorModals';
