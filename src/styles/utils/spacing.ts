/** Pixels per step: `p4` is 16. */
export const SPACING_UNIT = 4;

const STEPS = ['0', '0Half', '1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '14', '15', '16', '20', '24'] as const;
type Step = (typeof STEPS)[number];

const PADDING = {
    p: 'padding',
    pt: 'paddingTop',
    pb: 'paddingBottom',
    pl: 'paddingLeft',
    pr: 'paddingRight',
    ph: 'paddingHorizontal',
    pv: 'paddingVertical',
} as const;

const MARGIN = {
    m: 'margin',
    mt: 'marginTop',
    mb: 'marginBottom',
    ml: 'marginLeft',
    mr: 'marginRight',
    mh: 'marginHorizontal',
    mv: 'marginVertical',
} as const;

const NEGATIVE_MARGIN = {
    mn: 'margin',
    mtn: 'marginTop',
    mbn: 'marginBottom',
    mln: 'marginLeft',
    mrn: 'marginRight',
    mhn: 'marginHorizontal',
    mvn: 'marginVertical',
} as const;

const GAP = {gap: 'gap', rowGap: 'rowGap', columnGap: 'columnGap'} as const;

type Steps<Prefixes extends Record<string, string>> = {
    readonly [Prefix in keyof Prefixes & string as `${Prefix}${Step}`]: Readonly<Record<Prefixes[Prefix], number>>;
};

function buildSteps<Prefixes extends Record<string, string>>(prefixes: Prefixes, unit: number): Steps<Prefixes> {
    // Without a prototype hundreds of names are added in a fraction of the time, and every start waits for them.
    const styles: Record<string, Record<string, number>> = Object.create(null);
    for (const [prefix, property] of Object.entries(prefixes)) {
        for (const step of STEPS) {
            styles[prefix + step] = {[property]: (step === '0Half' ? 0.5 : Number(step)) * unit};
        }
    }
    // The loops run over exactly the prefixes and steps that the type is made of.
    return styles as Steps<Prefixes>;
}

/** `mt3`, `ph5`, `mhn5`, `gap2`...: margin, padding and gap by side and step. */
export const spacing = Object.assign(
    buildSteps(PADDING, SPACING_UNIT),
    buildSteps(MARGIN, SPACING_UNIT),
    buildSteps(NEGATIVE_MARGIN, -SPACING_UNIT),
    buildSteps(GAP, SPACING_UNIT),
    {
        mAuto: {margin: 'auto'},
        mtAuto: {marginTop: 'auto'},
        mbAuto: {marginBottom: 'auto'},
        mlAuto: {marginLeft: 'auto'},
        mrAuto: {marginRight: 'auto'},
        mhAuto: {marginHorizontal: 'auto'},
    } as const,
);
