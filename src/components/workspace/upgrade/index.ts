export {UpgradeConfirmation} from './UpgradeConfirmation';
export {type PaidFeature, UpgradeIntro} from './UpgradeIntro';
