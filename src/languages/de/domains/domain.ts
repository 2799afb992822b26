/*
 * German texts for managing a company domain: adding it, proving ownership through a DNS record,
 * naming admins and setting up SAML sign-in. The steps build on one another in the wording, as
 * adding leads to verification and verification opens the security features. Texts with markup go
 * through the html tag when they insert a domain name, while those without markup are ordinary
 * template strings. A caller must therefore render the two kinds differently, or tags would appear
 * as text.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const domain: TranslationTable['domain'] = {
    accessRestricted: {
        title: 'Zugriff eingeschränkt',
        heading: 'Nur Admins können diese Domain ändern',
        // As a tagged template, the html function receives the domain name separately from the
        // surrounding markup. Building the string first and passing it on would lose that
        // distinction.
        subtitle: ({domainName}) =>
            html`<muted-text>Die Admins von <strong>${domainName}</strong> kümmern sich um diese Funktionen. Bitte frag jemanden von ihnen, wenn du eine Änderung brauchst.</muted-text>`,
        accountCreationAndDeletion: 'Erstellen und Löschen von Konten',
        companyCardManagement: 'Verwaltung von Firmenkarten',
        samlSSO: 'SAML-SSO',
        workspaceCreation: 'Erstellen von Workspaces',
    },
    add: {
        title: 'Domain hinzufügen',
        prompt: 'Gib die Domain deines Unternehmens ein, wie sie in deinen E-Mail-Adressen nach dem @ steht.',
        name: 'Domainname',
        addedTitle: 'Domain hinzugefügt!',
        // Has no markup, so an ordinary template is enough. It says verification can wait,
        // matching the later button below.
        addedSubtitle: ({domainName}) => `Zeig als Nächstes, dass ${domainName} deinem Unternehmen gehört. Das geht auch später.`,
        later: 'Später',
    },
    admins: {
        title: 'Admins',
        find: 'Admin suchen',
        admin: 'Admin',
        chooseSomebody: 'Bitte wähle aus, wer Admin wird.',
        consolidatedDomainBilling: 'Gemeinsame Domain-Abrechnung',
        empty: 'Noch keine Admins',
        primaryContact: 'Hauptkontakt',
        primaryContactPrompt: 'Wir schreiben diesem Admin, wenn bei der Domain etwas Aufmerksamkeit braucht.',
        addAdmin: 'Admin hinzufügen',
        addAdminError: 'Wir konnten dieses Mitglied nicht als Admin hinzufügen. Bitte versuche es erneut.',
        consolidatedDomainBillingError: 'Wir konnten die gemeinsame Domain-Abrechnung nicht ändern. Bitte versuche es später erneut.',
        setPrimaryContactError: 'Wir konnten den Hauptkontakt nicht festlegen. Bitte versuche es später erneut.',
        settings: 'Einstellungen',
    },
    // Takes the name as a bare argument, whereas the other entries here destructure an object with
    // domainName. Callers must pass the string itself. The text explains who pays: the primary
    // contact, for workspaces owned by the domain's members.
    consolidatedDomainBillingDescription: (domainName) =>
        html`<comment><muted-text-label>Wenn aktiviert, bezahlt der Hauptkontakt für alle Workspaces, die Mitgliedern von <strong>${domainName}</strong> gehören, und erhält alle Abrechnungsbelege.</muted-text-label></comment>`,
    enhancedSecurity: {
        title: 'Erweiterte Sicherheit',
        subtitle: 'Verlange von Mitgliedern deiner Domain Single Sign-on, bezahle ihre Workspaces gemeinsam und mehr.',
        enable: 'Aktivieren',
    },
    goToDomain: 'Zur Domain',
    notVerified: 'Nicht verifiziert',
    retry: 'Erneut versuchen',
    saml: 'SAML',
    samlConfigurationDetails: {
        title: 'SAML-Konfigurationsdetails',
        subtitle: 'Verbinde Ledgerra mit dem Identitätsanbieter deines Unternehmens.',
        metadata: 'Metadaten des Identitätsanbieters',
        metadataHint: 'Füge die vollständige XML-Datei ein, die du von deinem Identitätsanbieter erhältst.',
        scimToken: 'SCIM-Token',
        scimTokenPrompt: 'Dein Identitätsanbieter braucht dieses Token, um Mitglieder hinzuzufügen und zu entfernen. Behandle es wie ein Passwort.',
        fetchError: 'Wir konnten die SAML-Konfigurationsdetails nicht abrufen.',
        revealToken: 'Token anzeigen',
        setMetadataGenericError: 'Wir konnten die SAML-Metadaten nicht speichern.',
    },
    samlFeatures: {
        title: 'Mit SAML anmelden',
        oneSignIn: 'Eine Anmeldung für alle Tools deines Unternehmens',
        control: 'Du bestimmst, wer hineinkommt',
        noCodes: 'Kein Warten mehr auf Magic-Codes',
    },
    samlLogin: {
        title: 'SAML-Anmeldung',
        // Membership is described by email domain, so the name is expected without a leading @,
        // which the wording does not add.
        subtitle: ({domainName}) => `Wie sich Mitglieder mit E-Mails von ${domainName} anmelden.`,
        enable: 'SAML-Anmeldung aktivieren',
        require: 'SAML-Anmeldung vorschreiben',
        requirePrompt:
            'Mitglieder können sich dann nicht mehr mit einem Magic-Code anmelden. Prüfe vor dem Einschalten in einem anderen Browser, ob die SAML-Anmeldung funktioniert.',
        enableError: 'Wir konnten die SAML-Einstellung nicht ändern.',
        requireWithEmptyMetadataError: 'Bitte füge unten die Metadaten deines Identitätsanbieters hinzu, bevor du SAML vorschreibst.',
    },
    // Two values are inserted: the help address from CONST, inside the link's quoted attribute,
    // and the domain name, inside strong tags. Keep the quotes around the address when rewording,
    // since they delimit the attribute.
    subtitle: ({domainName}) =>
        html`<muted-text><a href="${CONST.SAML_HELP_URL}">SAML-SSO</a> ist eine Sicherheitsfunktion, mit der du genauer steuern kannst, wie sich Mitglieder mit E-Mails von <strong>${domainName}</strong> bei Ledgerra anmelden. Um sie zu aktivieren, musst du dich als berechtigter Firmenadmin verifizieren.</muted-text>`,
    verifyDomain: {
        title: 'Domain verifizieren',
        // States the goal of the verification steps; the entries that follow give them in order,
        // from opening the DNS settings to saving the record.
        prompt: ({domainName}) => html`<muted-text>Zeig, dass <strong>${domainName}</strong> deinem Unternehmen gehört.</muted-text>`,
        // Names the domain because a provider account can hold several, and the record has to go
        // on the right one.
        openSettings: ({domainName}) =>
            html`Gehe zu dem Anbieter, bei dem <strong>${domainName}</strong> registriert ist, und öffne dort die DNS-Einstellungen.`,
        addRecord: 'Füge einen neuen TXT-Eintrag mit diesem Wert hinzu:',
        save: 'Speichere den Eintrag und komm hierher zurück, um die Domain zu verifizieren.',
        patience: 'Bis der Eintrag sichtbar ist, kann ein Tag vergehen. Du kannst diese Seite solange schließen, der Code bleibt gleich.',
        verifiedTitle: 'Domain verifiziert!',
        // Shown once ownership is proven, so it points on to SAML, which the unverified subtitle
        // above makes conditional on verification.
        verifiedSubtitle: ({domainName}) => `${domainName} gehört deinem Unternehmen. Du kannst jetzt SAML und weitere Sicherheitsfunktionen einrichten.`,
        codeFetchError: 'Wir konnten den Verifizierungscode nicht abrufen.',
        genericError: 'Wir konnten deine Domain nicht verifizieren. Bitte versuche es erneut und wende dich an Dovetta, wenn das Problem weiterhin besteht.',
    },
};
