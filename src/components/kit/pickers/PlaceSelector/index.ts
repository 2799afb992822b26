export {PlaceRow} from './PlaceRow';
export {getCountryName, getCountryNames, getShortCountryNames, getStateName, getStateNames} from './placeNames';
export {CountrySelectorModal, StateSelectorModal} from './selectorModals';
