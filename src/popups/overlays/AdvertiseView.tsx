/** The full-screen ad of a launch. */
export function AdvertiseView() {
  return null;
}
