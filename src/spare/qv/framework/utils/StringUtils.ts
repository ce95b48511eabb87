/** Small helps with texts. */
export class StringUtils {
  /** Nothing for a count below 1. */
  static repeat(text: string, count: number): string {
    return text.repeat(Math.max(0, count));
  }
}
