export {FeatureTrainingModal} from './FeatureTrainingModal';
export {type TrainingPoint, TrainingPoints} from './TrainingPoints';
