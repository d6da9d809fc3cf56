/** On phones the page must not give way at its ends: the article around it scrolls. */
export const overscroll = 'overscroll-behavior:none';
