// Keys of the general store that the telematics features own.

/** JSON list of the destinations that were sent to the car. */
export const TELEMATICS_SENT_MAP_HISTORY = 'TELEMATICS_SENT_MAP_HISTORY';
/** Text: when the telematics user token expires. */
export const ZELTO_TELEMATICS_TOKEN_EXPIRATION = 'ZELTO_TELEMATICS_TOKEN_EXPIRATION';
