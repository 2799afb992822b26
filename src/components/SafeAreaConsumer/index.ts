export {SafeAreaConsumer} from './SafeAreaConsumer';
