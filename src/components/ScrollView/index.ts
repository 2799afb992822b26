export {ScrollView, type ScrollViewProps, type ScrollViewRef} from './ScrollView';
