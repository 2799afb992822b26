export {IOURequestStepDate} from './IOURequestStepDate';
export {IOURequestStepDescription} from './IOURequestStepDescription';
export {IOURequestStepMerchant} from './IOURequestStepMerchant';
