import { opensInPhoneFrame } from '#/app/root/phoneFrame';

// A page that only holds the frame must not run the app too, so nothing of it is imported here.
if (!opensInPhoneFrame()) require('#/app/start');
