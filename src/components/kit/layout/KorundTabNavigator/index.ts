export {getTabNames} from './getTabNames';
export {KorundTabNavigator, type KorundTabNavigatorProps, TopTab} from './KorundTabNavigator';
export {TabScreenWithFocusTrapWrapper} from './TabScreenWithFocusTrapWrapper';
