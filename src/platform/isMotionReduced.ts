// No hook in spite of its name: it says what the system wished when the app started.
export { useReducedMotion as isMotionReduced } from 'react-native-reanimated';
