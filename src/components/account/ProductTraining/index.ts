export {ProductTrainingContextProvider} from './ProductTrainingContextProvider';
export {createPressHandler} from './TrainingBubble';
export {TRAINING_TOOLTIP_TABLE} from './tooltips';
export {useProductTrainingContext} from './useProductTrainingContext';
