export {PlaceRow} from './PlaceRow';
export {getCountryName, getCountryNames, getShortCountryNames, getStateName, getStateNames} from './placeNames';
export {CountrySelectorModal, type PlaceOption, StateSelectorModal} from './selectorModals';
