export {getAssistancePage} from './getAssistancePage';
export {horavel} from './horavel';
export {migratedUserWelcomeModal} from './migratedUserWelcomeModal';
export {onboarding} from './onboarding';
export {productTrainingTooltip} from './productTrainingTooltip';
export {scheduledCall} from './scheduledCall';
export {testDrive} from './testDrive';
