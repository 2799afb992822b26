export {ReferralDetailsPage} from './ReferralDetailsPage';
