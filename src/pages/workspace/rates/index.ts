export {CreateDistanceRatePage} from './CreateDistanceRatePage';
export {
    PolicyDistanceRateEditPage,
    PolicyDistanceRateNameEditPage,
    PolicyDistanceRateTaxRateEditPage,
    PolicyDistanceRateTaxReclaimableEditPage,
} from './distanceRateEditPages';
export {PolicyDistanceRateDetailsPage} from './PolicyDistanceRateDetailsPage';
export {PolicyDistanceRatesPage} from './PolicyDistanceRatesPage';
export {PolicyDistanceRatesSettingsPage} from './PolicyDistanceRatesSettingsPage';
export {EditPerDiemAmountPage, EditPerDiemCurrencyPage, EditPerDiemDestinationPage, EditPerDiemSubratePage} from './perDiemEditPages';
export {WorkspacePerDiemDetailsPage} from './WorkspacePerDiemDetailsPage';
export {WorkspacePerDiemPage} from './WorkspacePerDiemPage';
export {WorkspacePerDiemSettingsPage} from './WorkspacePerDiemSettingsPage';
