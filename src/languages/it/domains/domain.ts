/*
 * Words the Italian pages for managing a company's domain: adding it, proving ownership through a
 * DNS record, naming administrators, and setting up SAML login. The texts follow that course,
 * since a domain is first added, then verified, and only then offered SAML and other security
 * features. Those that need the domain's name are functions; where the name or a link sits in
 * markup they build the text with html, and elsewhere they return a plain string. Failures have
 * their own messages beside the step they belong to.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The type comes from the shared table, so the keys and the parameters of each function are
 * checked against it. Renaming a key here alone breaks that match.
 */
export const domain: TranslationTable['domain'] = {
    accessRestricted: {
        title: 'Accesso limitato',
        heading: 'Solo gli amministratori possono modificare questo dominio',
        // Names the domain because the reader can't change it and has to ask one of its
        // administrators. The name stands inside strong tags, hence html.
        subtitle: ({domainName}) =>
            html`<muted-text>Di queste funzioni si occupano gli amministratori di <strong>${domainName}</strong>. Se ti serve una modifica, chiedi a uno di loro.</muted-text>`,
        accountCreationAndDeletion: 'Creazione ed eliminazione di account',
        companyCardManagement: 'Gestione delle carte aziendali',
        samlSSO: 'SAML SSO',
        workspaceCreation: 'Creazione di workspace',
    },
    add: {
        title: 'Aggiungi dominio',
        prompt: 'Inserisci il dominio della tua azienda, come compare dopo la @ nei vostri indirizzi email.',
        name: 'Nome del dominio',
        addedTitle: 'Dominio aggiunto!',
        // A plain string, as it has no markup. It leaves verification for later, which matches the
        // button text below it.
        addedSubtitle: ({domainName}) => `Ora dimostra che ${domainName} appartiene alla tua azienda. Puoi farlo anche più tardi.`,
        later: 'Più tardi',
    },
    admins: {
        title: 'Amministratori',
        find: 'Trova amministratore',
        admin: 'Amministratore',
        chooseSomebody: 'Scegli chi diventa amministratore.',
        consolidatedDomainBilling: 'Fatturazione unificata del dominio',
        empty: 'Ancora nessun amministratore',
        primaryContact: 'Contatto principale',
        primaryContactPrompt: 'Scriviamo a questo amministratore quando qualcosa nel dominio richiede attenzione.',
        addAdmin: 'Aggiungi amministratore',
        addAdminError: 'Non siamo riusciti ad aggiungere questo membro come amministratore. Riprova.',
        consolidatedDomainBillingError: 'Non siamo riusciti a modificare la fatturazione unificata del dominio. Riprova più tardi.',
        setPrimaryContactError: 'Non siamo riusciti a impostare il contatto principale. Riprova più tardi.',
        settings: 'Impostazioni',
    },
    // Takes the name as a bare argument, while the other functions here take an object. Passing an
    // object would print it as "[object Object]" instead of the name.
    consolidatedDomainBillingDescription: (domainName) =>
        html`<comment><muted-text-label>Se attiva, il contatto principale paga per tutti i workspace di cui sono titolari i membri di <strong>${domainName}</strong> e riceve tutte le ricevute di fatturazione.</muted-text-label></comment>`,
    enhancedSecurity: {
        title: 'Sicurezza avanzata',
        subtitle: 'Richiedi ai membri del tuo dominio il single sign-on, paga insieme i loro workspace e altro ancora.',
        enable: 'Attiva',
    },
    goToDomain: 'Vai al dominio',
    notVerified: 'Non verificato',
    retry: 'Riprova',
    saml: 'SAML',
    samlConfigurationDetails: {
        title: 'Dettagli della configurazione SAML',
        subtitle: 'Collega Ledgerra al provider di identità della tua azienda.',
        metadata: 'Metadati del provider di identità',
        metadataHint: "Incolla l'intero file XML che ti fornisce il tuo provider di identità.",
        scimToken: 'Token SCIM',
        scimTokenPrompt: 'Il tuo provider di identità ha bisogno di questo token per aggiungere e rimuovere membri. Trattalo come una password.',
        fetchError: 'Non siamo riusciti a recuperare i dettagli della configurazione SAML.',
        revealToken: 'Mostra token',
        setMetadataGenericError: 'Non siamo riusciti a salvare i metadati SAML.',
    },
    samlFeatures: {
        title: 'Accedi con SAML',
        oneSignIn: 'Un solo accesso per tutti gli strumenti della tua azienda',
        control: 'Decidi tu chi può entrare',
        noCodes: 'Niente più codici magici da aspettare',
    },
    samlLogin: {
        title: 'Accesso SAML',
        // Expects the domain without the @ sign or a user part, as in "example.com". The texts
        // after it carry two conditions for requiring SAML: the identity provider's metadata must
        // be filled in first, and members lose the magic code as a way in, which is why the prompt
        // asks to try SAML login in another browser beforehand.
        subtitle: ({domainName}) => `Come accedono i membri con email ${domainName}.`,
        enable: 'Attiva accesso SAML',
        require: 'Richiedi accesso SAML',
        requirePrompt:
            "I membri non potranno più accedere con un codice magico. Prima di attivare questa opzione, controlla in un altro browser che l'accesso SAML funzioni.",
        enableError: "Non siamo riusciti ad aggiornare l'impostazione SAML.",
        requireWithEmptyMetadataError: 'Prima di richiedere SAML, aggiungi qui sotto i metadati del tuo provider di identità.',
    },
    // The help address is read from CONST on each call, not when the module loads. The text also
    // says why verification comes first: only an authorised administrator of the company may turn
    // SAML on.
    subtitle: ({domainName}) =>
        html`<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> è una funzione di sicurezza che ti dà più controllo su come i membri con email <strong>${domainName}</strong> accedono a Ledgerra. Per attivarla, devi dimostrare di essere un amministratore autorizzato dell'azienda.</muted-text>`,
    verifyDomain: {
        title: 'Verifica dominio',
        // Opens the verification steps, which have to be read in order: open the DNS settings, add
        // the TXT record, save it, then come back. The addRecord text ends with a colon because
        // the value to copy follows it.
        prompt: ({domainName}) => html`<muted-text>Dimostra che <strong>${domainName}</strong> appartiene alla tua azienda.</muted-text>`,
        // Sends the reader to the registrar where the domain is held, because the record is added
        // there and not in the app.
        openSettings: ({domainName}) => html`Vai dal gestore presso cui è registrato <strong>${domainName}</strong> e apri le impostazioni DNS.`,
        addRecord: 'Aggiungi un nuovo record TXT con questo valore:',
        save: 'Salva il record e torna qui per verificare il dominio.',
        patience: 'Può volerci fino a un giorno prima che il record sia visibile. Nel frattempo puoi chiudere questa pagina, il codice resta lo stesso.',
        verifiedTitle: 'Dominio verificato!',
        // Puts the name first in a plain sentence, then points to SAML, which this step unlocks.
        verifiedSubtitle: ({domainName}) => `${domainName} appartiene alla tua azienda. Ora puoi configurare SAML e altre funzioni di sicurezza.`,
        codeFetchError: 'Non siamo riusciti a recuperare il codice di verifica.',
        genericError: 'Non siamo riusciti a verificare il tuo dominio. Riprova e, se il problema persiste, contatta Dovetta.',
    },
};
