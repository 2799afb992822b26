type OuterClickHandler = {handleOuterClick: () => void};

const ref: {current: OuterClickHandler | null} = {current: null};

/** Hands a press beside the card of the first steps to the page in it. */
export const OnboardingOuterClickRef = {
    ref,
    handleOuterClick: () => ref.current?.handleOuterClick(),
};
