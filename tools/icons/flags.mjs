/** The codes after `IconFlag`, each with its flag's name in the flag package or below. */
export const flags = `
  ABH:GE-AB ABW:AW AFG:AF AGO:AO AIA:AI ALA:AX ALB:AL AND:AD ARE:AE ARG:AR ARM:AM ASM:AS ATG:AG AUS:AU
  AUT:AT BDI:BI BEL:BE BEN:BJ BES:BQ BFA:BF BGD:BD BGR:BG BHR:BH BHS:BS BIH:BA BLR:BY BLZ:BZ BMU:BM BOL:BO
  BQSA:BQ-SA BQSE:BQ-SE BRA:BR BRB:BB BRN:BN BTN:BT BWA:BW CABC:CA-BC CAF:CF CAN:CA CCK:CC CHE:CH CHL:CL
  CHN:CN CIV:CI CMR:CM CNXZ:CN COD:CD COG:CG COK:CK COL:CO COM:KM CPV:CV CRI:CR CUB:CU CUW:CW CYM:KY CYP:CY
  CZE:CZ DEU:DE DJI:DJ DMA:DM DNK:DK DOM:DO DZA:DZ ECU:EC ECW:EC-W EGY:EG ERI:ER ESCE:ES-CE ESCN:IC ESH:EH
  ESIB:ES-IB ESML:ES-ML ESP:ES ESPV:ES-PV EST:EE ETH:ET EU:EU FIN:FI FJI:FJ FLK:FK FRA:FR FRBL:BL
  FRCOR:FR-COR FRO:FO FSM:FM GAB:GA GBENG:GB-ENG GBORK:GB-ORK GBR:GB GBSCT:GB-SCT GBWLS:GB-WLS GEO:GE GGY:GG
  GHA:GH GIB:GI GIN:GN GMB:GM GNB:GW GNQ:GQ GRC:GR GRD:GD GRL:GL GTM:GT GUM:GU GUY:GY HKG:HK HND:HN HRV:HR
  HTI:HT HUN:HU IDN:ID IMN:IM IND:IN IOT:IO IRL:IE IRN:IR IRQ:IQ ISL:IS ISR:IL IT88:IT-88 ITA:IT JAM:JM
  JEY:JE JOR:JO JPN:JP KAZ:KZ KEN:KE KGZ:KG KHM:KH KIR:KI KOR:KR KWT:KW LAO:LA LBN:LB LBR:LR LBY:LY LCA:LC
  LIE:LI LKA:LK LSO:LS LTU:LT LUX:LU LVA:LV MAC:MO MAR:MA MCO:MC MDA:MD MDG:MG MDV:MV MEX:MX MHL:MH MKD:MK
  MLI:ML MLT:MT MMR:MM MNE:ME MNG:MN MNP:MP MOZ:MZ MRT:MR MSR:MS MTQ:MQ MUS:MU MWI:MW MYS:MY NAM:NA NER:NE
  NFK:NF NGA:NG NIC:NI NIU:NU NLD:NL NOR:NO NPL:NP NRU:NR NZL:NZ OMN:OM OST:GE-OS PAK:PK PAN:PA PCN:PN
  PER:PE PHL:PH PLW:PW PNG:PG POL:PL PRI:PR PRK:KP PRT:PT PRY:PY PSE:PS PT20:PT-20 PT30:PT-30 PYF:PF QAT:QA
  ROU:RO RUS:RU RWA:RW SAU:SA SDN:SD SEN:SN SGP:SG SLB:SB SLE:SL SLV:SV SMR:SM SOM:SO SRB:RS SSD:SS STP:ST
  SUR:SR SVK:SK SVN:SI SWE:SE SWZ:SZ SXM:SX SYC:SC SYR:SY TCA:TC TCD:TD TGO:TG THA:TH TJK:TJ TKL:TK TKM:TM
  TLS:TL TON:TO TTO:TT TUN:TN TUR:TR TUV:TV TWN:TW TZA:TZ UKR:UA UGA:UG URY:UY USA:US USHI:US-HI UZB:UZ
  VCT:VC VEN:VE VGB:VG VIR:VI VNM:VN VUT:VU WSW:WS XK:XK YEM:YE ZAF:ZA ZMB:ZM ZWE:ZW
`;

/**
 * Draws level bands of equal height across the whole grid, from the top down, in the order of the
 * colours. Three colours give bands of 342 / 3 = 114, which begin at 0, 114 and 228. A single
 * colour fills the whole grid and so serves as a background. SVG paints later shapes over earlier
 * ones, so the stripes have to come first in a region's drawing.
 */
const stripes = (...colours) => {
  const height = 342 / colours.length;
  return colours
    .map((colour, at) => `<path fill="${colour}" d="M0 ${at * height}h513v${height}H0z"/>`)
    .join('');
};
/**
 * Shrinks the group towards the upper left corner, where the grid begins. A scale of ".5" makes
 * 513 by 342 into 256.5 by 171: in US-HI that is the height of the upper four of eight stripes, 4
 * × 42.75. "1 .5" keeps the full width and halves the height, which in CA-BC covers the upper
 * half.
 */
const unionJack = scale => `<g transform="scale(${scale})">GB</g>`;
/**
 * The outline lies around the point 0 0 instead of in the grid's corner, so that a move alone can
 * place it. Its straight lower edge is at y = 50, and the points it passes through reach from x =
 * -50 to x = 44. Every step after the first is relative: changing one shifts all that follow, and
 * the last curve has to end at -30 -42 again.
 */
const head =
  'M-30-42c16-22 52-20 62 4 4 10 0 18 4 26l8 14-10 6v16c0 8-8 12-20 10l-2 16h-50c6-20-12-30-12-52 0-16 8-30 20-40z';
/**
 * `place` is an SVG transform, and its rightmost part works on the points first. "translate(250
 * 171) scale(2.2)" therefore enlarges the head around its own middle and then moves it: the lower
 * edge comes to 171 + 50 × 2.2 = 281. In the other order the move would be enlarged as well and
 * carry the head off the grid. IT-88 needs no scale: at "translate(112 70)" the head ends at y =
 * 120, above the cross's bar, which begins at 171 - 30 = 141. The head has no fill of its own and
 * takes SVG's black; the white band follows it, to lie on top.
 */
const moor = place =>
  `<g transform="${place}"><path d="${head}"/><path fill="#FFF" d="m-40-22 72-8 4 10-74 12-16 14z"/></g>`;

/** Regions that the flag package lacks, simplified, on a grid of 513 by 342. */
export const regions = {
  'CA-BC': `${stripes('#FFF')}${unionJack('1 .5')}
    <circle fill="#FCD116" cx="256" cy="85" r="30"/>
    <path fill="#FCB514" d="M146 342a110 110 0 0 1 220 0zM256 190l14 36h-28zM140 226l30 26-24 18zM372 226l-30 26 24 18z"/>
    <g fill="none" stroke="#005EB8" stroke-width="20"><path d="M0 210q43-24 86 0t86 0M0 262q43-24 86 0t56 6M0 314q43-24 86 0t46 4"/>
    <path d="M341 210q43-24 86 0t86 0M371 268q13-30 56-6t86 0M381 318q13-28 46-4t86 0"/></g>`,
  'EC-W': stripes('#009639', '#FFF', '#0072CE'),
  'ES-CE': `${stripes('#FFF')}<path d="M256 171 0 0h256zM256 171 513 0v171zM256 171l257 171H256zM256 171 0 342V171z"/>
    <path fill="#FFF" stroke="#AD1519" stroke-width="8" d="M216 121h80v60c0 26-18 40-40 46-22-6-40-20-40-46z"/>
    <path fill="#0039A6" d="M236 141h14v18h-14zM264 141h14v18h-14zM250 175h14v18h-14z"/>`,
  'ES-IB': `${stripes('#FCDD09', '#DA121A', '#FCDD09', '#DA121A', '#FCDD09', '#DA121A', '#FCDD09', '#DA121A', '#FCDD09')}
    <path fill="#65318E" d="M0 0h214v171H0z"/>
    <path fill="#FFF" d="M52 140V70h14v14h14V56h14v14h26V56h14v28h14V70h14v70h-40v-30a15 15 0 0 0-30 0v30z"/>`,
  'ES-ML': `${stripes('#5BB8E6')}<path fill="#FFF" stroke="#AD1519" stroke-width="10" d="M196 101h121v90c0 38-28 60-60 68-33-8-61-30-61-68z"/>
    <path fill="#FCDD09" d="M206 46h101l-14 45h-73z"/><path fill="#AD1519" d="M226 141h62v60h-62z"/>`,
  'ES-PV': `${stripes('#D52B1E')}<path stroke="#009B48" stroke-width="43" d="m0 0 513 342M513 0 0 342"/>
    <path stroke="#FFF" stroke-width="43" d="M256 0v342M0 171h513"/>`,
  'FR-COR': `${stripes('#FFF')}${moor('translate(250 171) scale(2.2)')}`,
  'GB-ORK': `${stripes('#D21034')}<path stroke="#FFD100" stroke-width="84" d="M185 0v342M0 171h513"/>
    <path stroke="#0032A0" stroke-width="46" d="M185 0v342M0 171h513"/>`,
  'IT-88': `${stripes('#FFF')}<path stroke="#CD212A" stroke-width="60" d="M256 0v342M0 171h513"/>
    ${moor('translate(112 70)')}${moor('translate(400 70)')}${moor('translate(112 272)')}${moor('translate(400 272)')}`,
  'PT-20': `${stripes('#FFF')}<path fill="#003399" d="M0 0h205v342H0z"/>
    <path fill="#FFCC00" d="M205 166c-28-34-72-40-106-16 20 24 46 38 78 44l-16 46 44-20 44 20-16-46c32-6 58-20 78-44-34-24-78-18-106 16zm-16-24a16 16 0 0 1 32 0l-16 30z"/>
    <path stroke="#FFCC00" stroke-width="16" stroke-dasharray="16 18" fill="none" d="M100 96q105-84 210 0"/>
    <path fill="#FFF" stroke="#DA291C" stroke-width="12" d="M26 26h54v42c0 16-12 26-27 30-15-4-27-14-27-30z"/>`,
  'PT-30': `${stripes('#0046AE')}<path fill="#FFD100" d="M171 0h171v342H171z"/>
    <path fill="#DA291C" d="M226 96h60l-10 55 56-10v60l-56-10 10 55h-60l10-55-56 10v-60l56 10z"/>
    <path stroke="#FFF" stroke-width="12" d="M256 116v110M201 171h110"/>`,
  'US-HI': `${stripes('#FFF', '#C8102E', '#012169', '#FFF', '#C8102E', '#012169', '#FFF', '#C8102E')}${unionJack('.5')}`,
};
