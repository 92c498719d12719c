/**
 * Takes the place of Babel's helper `objectSpread2`, with which react-native-web merges the styles
 * and props of every view it draws. The helper defines one property after another, which is slow.
 */
export default Object.assign;
