const GENERIC =
    'com org net edu gov mil int info biz name pro aero coop museum travel jobs mobi asia app dev page blog shop store online site tech cloud xyz club ' +
    'agency bank business capital careers center chat company consulting design digital email expert finance fund global group guru health help legal ' +
    'life live ltd media money network news partners services social software solutions space studio support systems tax team tools ventures website wiki works world';

// Without md, py, rs and sh: in a chat these end the names of files more often than those of sites.
const COUNTRIES =
    'ac ad ae af ag ai al am ao aq ar as at au aw ax az ba bb bd be bf bg bh bi bj bm bn bo br bs bt bw by bz ca cc cd cf cg ch ci ck cl cm cn co cr cu cv cw cx cy cz ' +
    'de dj dk dm do dz ec ee eg er es et eu fi fj fk fm fo fr ga gd ge gf gg gh gi gl gm gn gp gq gr gs gt gu gw gy hk hm hn hr ht hu id ie il im in io iq ir is it ' +
    'je jm jo jp ke kg kh ki km kn kp kr kw ky kz la lb lc li lk lr ls lt lu lv ly ma mc me mg mh mk ml mm mn mo mp mq mr ms mt mu mv mw mx my mz na nc ne nf ng ni nl ' +
    'no np nr nu nz om pa pe pf pg ph pk pl pm pn pr ps pt pw qa re ro ru rw sa sb sc sd se sg si sk sl sm sn so sr ss st su sv sx sy sz tc td tf tg th tj tk tl tm tn ' +
    'to tr tt tv tw tz ua ug uk us uy uz va vc ve vg vi vn vu wf ws ye yt za zm zw';

/** The endings that make a web address of a word, even without "https://" or "www." before it. */
export const TOP_LEVEL_DOMAINS: ReadonlySet<string> = new Set(`${GENERIC} ${COUNTRIES}`.split(' '));
