export {AddDomainPage, AddDomainVerifyAccountPage} from './AddDomainPage';
export {DomainAddPrimaryContactPage, DomainAdminDetailsPage, DomainAdminsSettingsPage} from './adminPages';
export {DomainAccessRestrictedPage} from './DomainAccessRestrictedPage';
export {DomainAddAdminPage} from './DomainAddAdminPage';
export {DomainAddedPage} from './DomainAddedPage';
export {DomainAdminsPage} from './DomainAdminsPage';
export {DomainInitialPage} from './DomainInitialPage';
export {DomainSamlPage} from './DomainSamlPage';
export * from './verificationPages';
