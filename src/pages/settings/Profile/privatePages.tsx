import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {inPrivatePersonalDetails} from '@/libs/actions/settings';
import {type ReadFieldMarks, readMarks} from '@/pages/frames/readMarks';
import type {PrivatePersonalDetails} from '@/types';

const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

export type PrivatePageProps = {details: PrivatePersonalDetails; marks: ReadFieldMarks};

/** A page of what only the owner of the account may see. */
export function withPrivateDetails(Page: ComponentType<PrivatePageProps>): ComponentType {
    return function PrivatePage() {
        const [details, {status}] = useKorund(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
        return (
            <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
                {status === 'loaded' && <Page details={details ?? {}} marks={readMarks(details, inPrivatePersonalDetails())} />}
            </DelegateNoAccessWrapper>
        );
    };
}
