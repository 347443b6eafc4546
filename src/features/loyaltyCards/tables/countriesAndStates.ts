/*
 * Supplies the options of the country and state dropdowns. The edition decides which countries are
 * offered and which one is the default, while the state tables of all four countries are present
 * in each edition. Each list begins with a prompt whose value is empty, so an untouched dropdown
 * counts as not filled in. Spain's table is written out as rows, because an object could hold the
 * key "CR" only once.
 */
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { namesAsOptions, optionsOf, type SelectOption } from './selectOptions';

/**
 * The keys are the values that the form sends, and the names are only shown.
 */
const COUNTRIES = generateRender<Record<string, string>>({
  default: { US: 'United States', CA: 'Canada' },
  corvast: { AT: 'Austria' },
  tolve: { ES: 'Spain' },
});

/**
 * A plain string despite its name, not a function. It has to be a key of the same edition's
 * countries, as "AT" is for corvast, or the dropdown would have no option for it.
 */
export const getDefaultCountryValue = generateRender({ default: 'US', corvast: 'AT', tolve: 'ES' });

/** The countries in which a card can be registered. Built on each use, since the prompt's text may come late. */
export const COUNTRY = () => [{ value: '', label: getText('SELECT_COUNTRY') }, ...optionsOf(COUNTRIES)];

/**
 * Returns a function, so the prompt's text is looked up at each call, while the states themselves
 * are prepared once when the module loads.
 */
const withPrompt = (states: SelectOption[]) => () => [{ value: '', label: getText('SELECT_STATE') }, ...states];

/**
 * The dropdown keeps the order written here, since string keys such as these are listed as they
 * were inserted.
 */
const USA_STATES = withPrompt(
  optionsOf({
    AL: 'Alabama',
    AK: 'Alaska',
    AZ: 'Arizona',
    AR: 'Arkansas',
    CA: 'California',
    CO: 'Colorado',
    CT: 'Connecticut',
    DE: 'Delaware',
    DC: 'District',
    FL: 'Florida',
    GA: 'Georgia',
    HI: 'Hawaii',
    ID: 'Idaho',
    IL: 'Illinois',
    IN: 'Indiana',
    IA: 'Iowa',
    KS: 'Kansas',
    KY: 'Kentucky',
    LA: 'Louisiana',
    ME: 'Maine',
    MD: 'Maryland',
    MA: 'Massachusetts',
    MI: 'Michigan',
    MN: 'Minnesota',
    MS: 'Mississippi',
    MO: 'Missouri',
    MT: 'Montana',
    NE: 'Nebraska',
    NV: 'Nevada',
    NH: 'New Hampshire',
    NJ: 'New Jersey',
    NM: 'New Mexico',
    NY: 'New York',
    NC: 'North Carolina',
    ND: 'North Dakota',
    OH: 'Ohio',
    OK: 'Oklahoma',
    OR: 'Oregon',
    PA: 'Pennsylvania',
    RI: 'Rhode Island',
    SC: 'South Carolina',
    SD: 'South Dakota',
    TN: 'Tennessee',
    TX: 'Texas',
    UT: 'Utah',
    VT: 'Vermont',
    VA: 'Virginia',
    WA: 'Washington',
    WV: 'West Virginia',
    WI: 'Wisconsin',
    WY: 'Wyoming',
  }),
);

/**
 * Runs roughly from east to west with the territories at the end, and not by name. The player sees
 * the same order.
 */
const CA_STATES = withPrompt(
  optionsOf({
    NL: 'Newfoundland and Labrador',
    PE: 'Prince Edward Island',
    NS: 'Nova Scotia',
    NB: 'New Brunswick',
    QC: 'Quebec',
    ON: 'Ontario',
    MB: 'Manitoba',
    SK: 'Saskatchewan',
    AB: 'Alberta',
    BC: 'British Columbia',
    YT: 'Yukon',
    NT: 'Northwest Territories',
    NU: 'Nunavut',
  }),
);

/**
 * Here the name is also the value: a player from Vienna sends "Wien". Correcting a spelling
 * therefore changes the data and not just the label.
 */
const AT_STATES = withPrompt(
  namesAsOptions([
    'Burgenland',
    'Kärnten',
    'Niederösterreich',
    'Oberösterreich',
    'Salzburg',
    'Steiermark',
    'Tirol',
    'Vorarlberg',
    'Wien',
  ]),
);

/** The codes are the casino's own, and "CR" stands for two provinces. */
const ES_STATES = withPrompt([
  { value: 'AL', label: 'Álava' },
  { value: 'AB', label: 'Albacete' },
  { value: 'ALC', label: 'Alicante' },
  { value: 'ALM', label: 'Almería' },
  { value: 'AST', label: 'Asturias' },
  { value: 'AV', label: 'Ávila' },
  { value: 'BJ', label: 'Badajoz' },
  { value: 'BCL', label: 'Barcelona' },
  { value: 'BIZ', label: 'Biscay (Bizkaia)' },
  { value: 'BUR', label: 'Burgos' },
  { value: 'CC', label: 'Cáceres' },
  { value: 'CAD', label: 'Cádiz' },
  { value: 'CANT', label: 'Cantabria' },
  { value: 'CS', label: 'Castellón' },
  { value: 'CR', label: 'Ciudad Real' },
  { value: 'CORD', label: 'Córdoba' },
  { value: 'CU', label: 'Cuenca' },
  { value: 'GRO', label: 'Gerona (Girona)' },
  { value: 'GRA', label: 'Granada' },
  { value: 'GU', label: 'Guadalajara' },
  { value: 'SS', label: 'Guipúzcoa (Gipuzkoa)' },
  { value: 'H', label: 'Huelva' },
  { value: 'HU', label: 'Huesca' },
  { value: 'J', label: 'Jaén' },
  { value: 'CR', label: 'La Coruña (A Coruña)' },
  { value: 'LO', label: 'La Rioja' },
  { value: 'LP', label: 'Las Palmas' },
  { value: 'LE', label: 'León' },
  { value: 'LLE', label: 'Lérida (Lleida)' },
  { value: 'LU', label: 'Lugo' },
  { value: 'M', label: 'Madrid' },
  { value: 'MA', label: 'Málaga' },
  { value: 'MU', label: 'Murcia' },
  { value: 'NAV', label: 'Navarre (Navarra)' },
  { value: 'OU', label: 'Ourense (Ourense)' },
  { value: 'P', label: 'Palencia' },
  { value: 'PO', label: 'Pontevedra' },
  { value: 'SA', label: 'Salamanca' },
  { value: 'TF', label: 'Santa Cruz de Tenerife' },
  { value: 'SG', label: 'Segovia' },
  { value: 'SE', label: 'Seville (Sevilla)' },
  { value: 'SO', label: 'Soria' },
  { value: 'T', label: 'Tarragona' },
  { value: 'TE', label: 'Teruel' },
  { value: 'TO', label: 'Toledo' },
  { value: 'V', label: 'Valencia' },
  { value: 'VA', label: 'Valladolid' },
  { value: 'ZA', label: 'Zamora' },
  { value: 'Z', label: 'Zaragoza' },
]);

/**
 * Keyed by country code, and each entry must be called to get its list. A country without a table,
 * or the prompt's empty value, gives undefined. State codes are unique within a country at best:
 * "AL" is Alabama under US and Álava under ES, so a state means nothing without its country.
 */
export const STATES: Partial<Record<string, () => SelectOption[]>> = {
  US: USA_STATES,
  CA: CA_STATES,
  AT: AT_STATES,
  ES: ES_STATES,
};
