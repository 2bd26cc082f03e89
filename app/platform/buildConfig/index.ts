export { readBuiltSetting as readBuildSetting } from './readBuiltSetting';
