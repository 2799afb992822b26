export {DistanceRequestStartPage} from './DistanceRequestStartPage';
export {IOURequestStepDistance} from './IOURequestStepDistance';
export {IOURequestStepDistanceManual} from './IOURequestStepDistanceManual';
export {IOURequestStepDistanceRate} from './IOURequestStepDistanceRate';
export {IOURequestStepWaypoint} from './IOURequestStepWaypoint';
