import { GetuiModule } from './modules';

/** The id that pushes are sent to, empty until the push service has registered the phone. */
export const getCid = () => new Promise<string>((resolve) => GetuiModule.clientId(resolve));
