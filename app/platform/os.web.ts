/** The browser counts as Android; `?os=ios` in the address shows what an iPhone shows. */
export const os: 'android' | 'ios' =
  new URLSearchParams(window.location.search).get('os') === 'ios' ? 'ios' : 'android';
