/** The game servers: every reading of the address goes to another one, so that they share the load. */
import { random } from '#engine';

export class HallServers {
  private static readonly addresses: string[] = [];
  private static readonly ports: number[] = [];
  private static index = 0;

  static get HallServiceIp(): string | undefined {
    const { length } = HallServers.addresses;
    if (length > 1) HallServers.index = (HallServers.index + 1 + random.below(length - 1)) % length;
    return HallServers.addresses[HallServers.index];
  }

  /** Adds one. */
  static set HallServiceIp(address: string) {
    HallServers.addresses.push(address);
  }

  /** Port of the server whose address was read last. */
  static get HallServicePort(): number | undefined {
    return HallServers.ports[HallServers.index];
  }

  static set HallServicePort(port: number) {
    HallServers.ports.push(port);
  }
}
