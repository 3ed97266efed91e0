// The build settings for development: each edition against a sandbox. Plain JavaScript, as Node.js, Metro and Jest all load it.
const EDITIONS = ['zelto', 'keldra', 'ombrel'];

/** What is missing here is switched off: crash reports, analytics, attribution and surveys. */
function editionSettings(edition, sandbox) {
  return {
    BRAND: edition,
    BANK_API_HOST: `${sandbox}/bank`,
    BANK_V2_API_HOST: `${sandbox}/bank-v2`,
    CORPORATE_API_HOST: `${sandbox}/corporate`,
    INVOICE_API_HOST: `${sandbox}/invoice`,
    CONFIG_API_HOST: `${sandbox}/config`,
    TOOLS_API_HOST: `${sandbox}/tools`,
    SERVICES_API_HOST: `${sandbox}/services`,
    SCA_API_HOST: `${sandbox}/sca`,
    BILLING_API_HOST: `${sandbox}/billing`,
    GENERAL_API_HOST: `${sandbox}/general`,
    COMMUNES_API_HOST: `${sandbox}/communes`,
    AUTH0_API: `${sandbox}/auth0`,
    AUTH0_DOMAIN: `${sandbox}/auth0`,
    AUTH0_CLIENTID: `application-${edition}`,
    AUTH0_CONNECTION: 'customers',
    AUTH0_AUDIENCE: 'https://api.sandbox.example',
    AUTH0_CLAIMS_NAMESPACE: 'https://claims.sandbox.example/',
    VENDORS_HOST: `${sandbox}/vendors`,
    FORM_SCRIPT_URL: `${sandbox}/forms/embed.js`,
    STORE_VERSION_URL: `${sandbox}/store-version`,
    PLAY_STORE: `${sandbox}/pages/Play%20Store`,
    APP_STORE: `${sandbox}/pages/App%20Store`,
    ENABLE_GALLERY: 'true',
  };
}

module.exports = { EDITIONS, editionSettings };
