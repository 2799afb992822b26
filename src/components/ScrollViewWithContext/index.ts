export {ScrollViewWithContext, type ScrollViewWithContextProps} from './ScrollViewWithContext';
