/*
 * Polish wording for connecting a service that forwards members' receipts to a workspace. The
 * nested group follows that connection from banner and billing account through invitations to
 * disconnecting. Its status map holds labels for states under upper-case keys, and beside them two
 * lower-case keys, invite and resend, that name actions.
 */
import type {TranslationTable} from '../../../types';

export const receiptPartners: TranslationTable['workspace']['receiptPartners'] = {
    title: 'Partnerzy paragonów',
    subtitle: 'Usługi, które automatycznie przesyłają paragony Twoich członków.',
    uber: {
        all: 'Wszyscy',
        linked: 'Połączeni',
        outstanding: 'Oczekujący',
        status: {
            CREATED: 'Utworzono',
            DELETED: 'Usunięto',
            INVITED: 'Zaproszono',
            LINKED: 'Połączono',
            LINKED_PENDING_APPROVAL: 'Oczekuje',
            NONE: 'Brak',
            SUSPENDED: 'Zawieszono',
            invite: 'Zaproś',
            resend: 'Wyślij ponownie',
        },
        // A missing or empty organizationName falls through to the sales text, so the connected
        // wording appears just when there is a name to show; 'Acme' gives 'Połączono z Acme'.
        subtitle: ({organizationName}) =>
            organizationName ? `Połączono z ${organizationName}` : 'Otrzymuj paragony za przejazdy i posiłki bez kiwnięcia palcem.',
        invitationFailure: 'Nie udało się wysłać zaproszenia. Spróbuj ponownie.',
        autoInvite: 'Automatycznie zapraszaj nowych członków',
        autoRemove: 'Automatycznie usuwaj członków, którzy odchodzą',
        banner: {
            title: 'Otrzymuj paragony za przejazdy automatycznie',
            subtitle: 'Połącz tę przestrzeń roboczą, a nikt nie będzie już musiał ich przekazywać.',
            button: 'Rozpocznij',
        },
        billingAccount: 'Centralne konto rozliczeniowe',
        billingAccountDescription: 'Ten członek otrzymuje rachunki za wszystkie przejazdy przestrzeni roboczej.',
        connectionError: 'Wprowadź dane ponownie',
        disconnect: 'Odłącz',
        disconnectPrompt: 'Paragony Twoich członków nie będą już przychodzić automatycznie. Te, które już są, pozostaną.',
        emptyTab: {title: 'Nikogo tu nie ma', subtitle: 'Członkowie tej przestrzeni roboczej pojawią się tutaj, gdy będą mieć ten status.'},
        inviteMembers: 'Zaproś członków',
        inviteMembersDescription: 'Paragony osób, które przyjmą zaproszenie, trafią do tej przestrzeni roboczej.',
        invitations: 'Zaproszenia',
        invited: 'Zaproszenia wysłane',
        invitedDescription: 'W sekcji Zaproszenia możesz sprawdzić, kto je przyjął.',
        // The singular has its 1 written in, while other is a function that still needs the count:
        // calling it with 5 gives 'Zaproś 5 członków'.
        sendInvitations: () => ({one: 'Zaproś 1 członka', other: (count) => `Zaproś ${count} członków`}),
    },
};
