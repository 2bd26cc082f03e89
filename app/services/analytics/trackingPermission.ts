type TrackingStatus = 'unavailable';

/** Only iOS has a permission for tracking users across apps. */
export const getTrackingStatus = async (): Promise<TrackingStatus> => 'unavailable';

export const requestTrackingPermission = getTrackingStatus;
