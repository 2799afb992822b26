export {ProductTrainingContextProvider} from './ProductTrainingContextProvider';
export {useProductTrainingContext} from './useProductTrainingContext';
