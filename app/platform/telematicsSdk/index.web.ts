export { isStandInAvailable as isTelematicsSdkAvailable, standInSdk as ZAVTelematics } from './sandboxRelay';
