/** The reader's account at the channel, whose script calls `yqInitSucc` once it has loaded. */

interface ChannelUser {
  userdata?: { nick?: string };
}

interface ChannelSdk {
  /** `retcode` "0" means success. */
  init(callback: (result: { retcode: string }) => void): void;
  getUserInfo(): ChannelUser;
}

declare global {
  var YqSdk: { getInstance(): ChannelSdk };
  var yqInitSucc: () => void;
  /** For other scripts of the page; the game does not read it. */
  var yqSDk: ChannelUser | undefined;
}

/** `answered` runs whether or not the channel knows the reader. Who that is never reaches the console. */
export function meetChannel(answered?: () => void): void {
  globalThis.yqInitSucc = () => {
    console.log('cp start work');
    const sdk = globalThis.YqSdk.getInstance();
    sdk.init(({ retcode }) => {
      if (retcode === '0') {
        globalThis.yqSDk = sdk.getUserInfo();
        console.log('The channel knows the reader.');
      }
      answered?.();
    });
  };
}
