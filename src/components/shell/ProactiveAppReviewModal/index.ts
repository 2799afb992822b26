export {ProactiveAppReviewModalManager} from './ProactiveAppReviewModalManager';
