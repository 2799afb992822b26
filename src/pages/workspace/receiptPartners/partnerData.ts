/*
 * Turns the partner record of a workspace into what the receipt partners page needs: the texts and
 * flags of its row, and the address for connecting. Neither function changes the policy or throws
 * when the record is incomplete.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import type {Policy, UberReceiptPartner, ValueOf} from '@/types';

const {NAME_USER_FRIENDLY} = CONST.POLICY.RECEIPT_PARTNERS;

export type PartnerName = ValueOf<typeof CONST.POLICY.RECEIPT_PARTNERS.NAME>;

/** What the page shows of a partner. */
export function getReceiptPartnersIntegrationData({receiptPartners}: Policy, partner: PartnerName, translate: Translate) {
    // Only error sets the credentials flag; errors and errorFields are passed on as they are.
    // Without a record both flags come out false and the organization's name is empty.
    const {errorFields, errors, error, enabled, organizationName = ''} = receiptPartners?.[partner] ?? {};
    return {
        title: NAME_USER_FRIENDLY[partner],
        description: translate('workspace.receiptPartners.uber.subtitle', {organizationName}),
        errorFields,
        errors,
        isConnected: !!enabled,
        shouldShowEnterCredentialsError: !!error,
    };
}

/** The partner's own page on which a workspace is connected. The server has given what opens it. */
export function getConnectURL({connectFormData}: UberReceiptPartner): string | undefined {
    const {formSettings, serverToken} = connectFormData ?? {};
    const address = formSettings?.action;
    // Address and token are both needed, so one without the other gives undefined. URLSearchParams
    // escapes the token: a+b is sent as serverToken=a%2Bb, whereas a bare plus would be read as a
    // space.
    return typeof address === 'string' && serverToken ? `${tryResolveUrlFromApiRoot(address)}?${new URLSearchParams({serverToken})}` : undefined;
}
