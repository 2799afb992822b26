export {IOURequestStepCompanyInfo} from './IOURequestStepCompanyInfo';
export {IOURequestStepSendFrom} from './IOURequestStepSendFrom';
