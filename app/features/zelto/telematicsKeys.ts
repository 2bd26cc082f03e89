// Storage keys of the telematics features, in `storage.general`.

/** JSON array of the destinations sent to the car. */
export const TELEMATICS_SENT_MAP_HISTORY = 'TELEMATICS_SENT_MAP_HISTORY';
/** Expiration date of the telematics user token, as a string. */
export const ZELTO_TELEMATICS_TOKEN_EXPIRATION = 'ZELTO_TELEMATICS_TOKEN_EXPIRATION';
