import { JS_BUILD_VERSION_ID } from '../config/constants';
import { crashReporter } from '../platform/stand-ins/crashReporter';

crashReporter.start(JS_BUILD_VERSION_ID);
