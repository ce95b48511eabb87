/** What the browser says of itself. An iPad claims to be a Macintosh, but no Macintosh has a touch screen. */
export const agentOf = ({ userAgent, maxTouchPoints }: Pick<Navigator, 'userAgent' | 'maxTouchPoints'>) =>
  maxTouchPoints > 1 ? userAgent.replace('Macintosh', 'iPad') : userAgent;
