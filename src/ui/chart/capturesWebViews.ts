/** Whether a picture of a view holds the web views in it. */
export const capturesWebViews: boolean = true;
