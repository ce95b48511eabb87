/** Reads for the tests, one part of a chapter after the other, until nobody asks any more. */
import type { Part } from './parts';
import { faultsOf } from './readers';

process.on('message', async (part: Part) => process.send?.([...new Set(await faultsOf(part))]));
