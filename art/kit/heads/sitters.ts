/** Who has a portrait by a turning head, and in which clothes; everybody else is drawn as a figure. */
import type { PersonName } from '#art/kit/figure/cast/cast';
import { moods } from './expression';
import { halden } from './people/halden';
import { lira } from './people/lira';
import { mirela } from './people/mirela';
import { teoric } from './people/teoric';
import { varen } from './people/varen';
import { drawPortrait, type Person, type Portrait, type PortraitLayers } from './portrait';
import { haldenPortraits } from './portraits/halden';
import { liraPortraits } from './portraits/lira';
import { mirelaPortraits } from './portraits/mirela';
import { teoricPortraits } from './portraits/teoric';
import { varenPortraits } from './portraits/varen';

interface Sitter {
  who: Person;
  /** By the name of the clothes; the first ones are worn unless others are asked for. */
  portraits: Record<string, Portrait>;
}

export const sitters: Partial<Record<PersonName, Sitter>> = {
  lira: { who: lira, portraits: liraPortraits },
  varen: { who: varen, portraits: varenPortraits },
  halden: { who: halden, portraits: haldenPortraits },
  teoric: { who: teoric, portraits: teoricPortraits },
  mirela: { who: mirela, portraits: mirelaPortraits },
};

/** In the mood of the clothes, unless another is asked for. */
export const sit = (
  { who, portraits }: Sitter,
  clothes = Object.keys(portraits)[0] ?? '',
  mood?: keyof typeof moods,
): PortraitLayers => {
  const portrait = portraits[clothes];
  if (!portrait) throw new Error(`No portrait in "${clothes}", only in ${Object.keys(portraits).join(', ')}`);
  return drawPortrait(who, mood ? { ...portrait, mood: moods[mood] } : portrait);
};
