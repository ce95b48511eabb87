/** Stands in for the channel's script: knows one reader, and says when it is ready. */
{
  const userdata = { nick: 'Reader' };
  const sdk = {
    init: callback => callback({ retcode: '0', userdata }),
    getUserInfo: () => ({ userdata }),
  };
  globalThis.YqSdk = { getInstance: () => sdk };
  globalThis.yqInitSucc?.();
}
