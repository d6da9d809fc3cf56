export const opensInPhoneFrame = () => false;
