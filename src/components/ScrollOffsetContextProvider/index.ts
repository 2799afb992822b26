export {ScrollOffsetContextProvider} from './ScrollOffsetContextProvider';
