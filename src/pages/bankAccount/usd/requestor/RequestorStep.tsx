import {PersonalInfo} from './PersonalInfo';
import {VerifyIdentity} from './VerifyIdentity';

type RequestorStepProps = {shouldShowOnfido: boolean; onBackButtonPress: () => void};

/** Who sets the account up: first what they say about themselves, then a look at their papers. */
export function RequestorStep({shouldShowOnfido, onBackButtonPress}: RequestorStepProps) {
    return shouldShowOnfido ? <VerifyIdentity onBackButtonPress={onBackButtonPress} /> : <PersonalInfo onBackButtonPress={onBackButtonPress} />;
}
