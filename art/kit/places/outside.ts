/** Out and about: the top of the television tower, park, sea, hot spring, archery range. */
import { dice, glow, lamplight, ramp } from '#art/kit/light';
import { houses, oldRoof, storey } from '#art/kit/outdoors/houses';
import { cloud, ridge, skies, sky, sunlight } from '#art/kit/outdoors/sky';
import { foliage, lanterns, streetLamp, streetTree } from '#art/kit/outdoors/street';
import { at, stack } from '#art/kit/shapes';
import { cone } from '#art/kit/things/decoration';
import { fairyLights } from '#art/kit/things/home';
import { steam } from '#art/kit/things/kitchen';
import { type Colour, grade, mix, regrade } from '#art/kit/tone';
import { HIGH, type Place, WIDE } from './planes';
import { room, standing } from './room';
import { stage } from './stage';

/** The gallery round the tower's head: the whole town below, the wind, a lamp that warns aeroplanes. */
export const rooftop: Place = time => {
  // This scene is laid out by hand in picture units, without a stage. The beacon, its glow and the
  // moonlight bypass c, so they stay bright when the rest darkens.
  const c = grade(time, 'outside');
  // Passed to both rows of houses; dusk and night share the higher value.
  const lit = time === 'day' ? 0.08 : 0.5;
  // Posts come every 150, the last ending at 18 * 150 - 10 + 16 = 2706. They start at 1130, and
  // the rails are painted after them, so the upper rail, 1110 to 1136, hides their tops.
  const bars = Array.from(
    { length: 19 },
    (_, i) => `<path d="M${i * 150 - 10} 1130h16v270h-16z" fill="${c('#8a8ab4')}"/>`,
  ).join('');
  // Clouds borrow their two tones from the sky of the same hour, so they need no grading. The
  // ridge, the paler houses and the darker houses follow from far to near. On the deck the seams
  // fan out from x = 1353: one step right of the middle, a seam starts at 1503 and ends at 1683,
  // which gives the floor its depth.
  return {
    back: stack(
      sky(WIDE, 1300, time),
      time === 'day' ? '' : glow(2050, 300, 500, '#ffe6b8', 0.5),
      [
        [100, 420, 700],
        [1100, 300, 800],
        [1900, 540, 760],
      ]
        .map(
          ([x, y, w], i) =>
            `<g fill-opacity=".6">${at(x as number, y as number, cloud(w as number, mix(skies[time][2] as Colour, '#ffffff', 0.3), skies[time][1] as Colour, i + 2))}</g>`,
        )
        .join(''),
      at(0, 700, ridge(WIDE, 300, c('#8fa4c0'), 6, c('#b8c4d4'))),
      at(0, 800, houses(WIDE, 420, c('#9aaac4'), '#ffe2a0', 61, lit)),
      at(0, 960, houses(WIDE, 360, c('#7f90b0'), '#ffd183', 62, lit)),
    ),
    middle: `<path d="M0 1380H${WIDE}V${HIGH}H0z" fill="${c('#6a6a94')}"/><path d="M0 1380H${WIDE}v18H0z" fill="${c('#a8a8cc')}"/>${Array.from({ length: 16 }, (_, i) => `<path d="M${1353 + (i - 8) * 150} 1398L${1353 + (i - 8) * 330} 1624h8L${1361 + (i - 8) * 150} 1398z" fill="${c('#4f4f78')}"/>`).join('')}${bars}<path d="M0 1110H${WIDE}v26H0z M0 1250H${WIDE}v12H0z" fill="${c('#b4b4d4')}"/>`,
    front: stack(
      at(
        2350,
        1640,
        `${glow(0, -560, 190, '#ff5a4a', 0.9)}<path d="M-16 -520h32v520h-32z" fill="${c('#5a5a84')}"/><path d="M-30 -540h60v24h-60z" fill="${c('#3a3a5c')}"/><path d="M-22 -540v-26a22 22 0 0 1 44 0v26z" fill="#ff5a4a"/>`,
        1.6,
      ),
      at(
        260,
        1640,
        `<path d="M-70 -300h140v26h-140z M-8 -280h16v280h-16z" fill="${c('#5a5a84')}"/><rect x="-60" y="-370" width="150" height="64" rx="30" fill="${c('#f2b84e')}"/><rect x="80" y="-356" width="26" height="36" fill="${c('#5a5a84')}"/>`,
        1.7,
      ),
      sunlight(time),
    ),
  };
};

export const park: Place = time => {
  const c = grade(time, 'outside');
  // The grass markup has to go into the stack along with the rectangle filled by grassFill, since
  // the fill refers to it.
  const [grass, grassFill] = ramp([
    [0, c('#b8d890')],
    [1, c('#5f9a6a')],
  ]);
  // Used by the flowers alone, four rolls each: x, y, size and colour. Another use of the same
  // sequence before them would scatter the meadow anew.
  const roll = dice(19);
  // The houses reach down to 970 and the grass begins at 960, so the grass covers their feet. The
  // path widens from 300 at the horizon to 1400 at the bottom. Flowers lie between 1010 and 1610,
  // below the horizon, and are not graded. Trees and bench are regraded whole, because their
  // markup holds plain daylight colours.
  return {
    back: stack(
      sky(WIDE, 1000, time),
      at(0, 640, houses(WIDE, 330, c('#b4c4d8'), '#ffe2a0', 72, time === 'day' ? 0.05 : 0.5)),
      Array.from({ length: 13 }, (_, i) =>
        at(i * 225, 900, regrade(foliage(330, 300, i % 3 ? '#7fb078' : '#9abf7a', i + 9), c)),
      ).join(''),
      grass,
      `<rect y="960" width="${WIDE}" height="${HIGH - 960}" fill="${grassFill}"/><path d="M1100 960h300Q1300 1200 1900 1624H500Q1200 1200 1100 960z" fill="${c('#f0dcb8')}"/>`,
    ),
    middle: stack(
      at(500, 1180, regrade(streetTree('#6fa86a', 4, 330), c), 2.3),
      at(2250, 1160, regrade(streetTree('#7fb070', 6, 330), c), 2.5),
      at(
        1840,
        1230,
        regrade(
          '<path d="M-110 -50h220v8h-220z M-110 -86h220v8h-220z M-110 -68h220v8h-220z" fill="#b8754f"/><path d="M-96 -92h7v92h-7z M89 -92h7v92h-7z M-100 -44h200v8h-200z" fill="#5a4a58"/>',
          c,
        ),
        2.1,
      ),
      at(980, 1190, streetLamp('#ffdf9e', time !== 'day'), 2),
      Array.from(
        { length: 70 },
        () =>
          `<circle cx="${(roll() * WIDE).toFixed(0)}" cy="${(1010 + roll() * 600).toFixed(0)}" r="${(5 + roll() * 7).toFixed(0)}" fill="${['#ffffff', '#ffd24a', '#ff9ab0'][Math.floor(roll() * 3)]}"/>`,
      ).join(''),
    ),
    front: `${at(60, 60, regrade(foliage(620, 330, '#5f9a68', 3), c), 1.7)}${sunlight(time)}`,
  };
};

/** Open water, a white deck, a town that gets smaller. */
export const yacht: Place = time => {
  const c = grade(time, 'outside');
  // The far edge of the sea takes in some of the sky's own tone, so the two meet softly at the
  // horizon at any hour.
  const [sea, seaFill] = ramp([
    [0, mix(c('#7fc8d8'), skies[time][2] as Colour, 0.4)],
    [1, c('#2f6f9c')],
  ]);
  // Three rolls for each wave, in the order depth, x and opacity.
  const roll = dice(27);
  const waves = Array.from({ length: 90 }, () => {
    // One roll sets the distance, and size follows from it. For t = 0.5 the wave lies at 850 + 140
    // = 990, is 100 wide and has a stroke of 5.5; near t = 1 it lies close to 1410 and is almost
    // 160 wide. Squaring t in the height packs the waves towards the horizon.
    const t = roll();
    const y = 850 + t * t * 560;
    return `<path d="M${(roll() * WIDE).toFixed(0)} ${y.toFixed(0)}q${(20 + t * 60).toFixed(0)} ${(-4 - t * 16).toFixed(0)} ${(40 + t * 120).toFixed(0)} 0" stroke="#ffffff" stroke-width="${(3 + t * 5).toFixed(1)}" stroke-linecap="round" fill="none" stroke-opacity="${(0.2 + roll() * 0.4).toFixed(2)}"/>`;
  }).join('');
  // The sun's lower edge is at 830 and the water starts at 826, painted later, so the disc rests
  // on the horizon. At night the disc is left out and a cooler glow remains. The lowest waves may
  // reach 1410, where the deck in the middle plane covers them. The deck's seams fan out from 160
  // apart to 300.
  return {
    back: stack(
      sky(WIDE, 830, time),
      glow(1500, 760, 620, time === 'night' ? '#cfd8ff' : '#ffd8a0', 0.8),
      time === 'night' ? '' : '<circle cx="1500" cy="720" r="110" fill="#fff3cf"/>',
      [
        [200, 330, 760],
        [1500, 260, 900],
      ]
        .map(
          ([x, y, w], i) =>
            `<g fill-opacity=".65">${at(x as number, y as number, cloud(w as number, '#ffffff', skies[time][2] as Colour, i + 5))}</g>`,
        )
        .join(''),
      at(0, 680, houses(1100, 150, c('#a0b0c8'), '#ffe2a0', 12, time === 'day' ? 0.05 : 0.5)),
      sea,
      `<rect y="826" width="${WIDE}" height="${HIGH}" fill="${seaFill}"/>`,
      waves,
    ),
    middle: `<path d="M0 1400Q1353 1300 ${WIDE} 1400V${HIGH}H0z" fill="${c('#d8a878')}"/>${Array.from({ length: 17 }, (_, i) => `<path d="M${1353 + (i - 8) * 160} 1340L${1353 + (i - 8) * 300} 1624h7L${1359 + (i - 8) * 160} 1340z" fill="${c('#a87850')}"/>`).join('')}<path d="M0 1180Q1353 1080 ${WIDE} 1180" fill="none" stroke="${c('#ffffff')}" stroke-width="20"/><path d="M0 1290Q1353 1190 ${WIDE} 1290" fill="none" stroke="${c('#e4ecf4')}" stroke-width="9"/>${Array.from(
      { length: 12 },
      (_, i) => {
        const x = i * 245 + 10;
        const y = 1180 - 100 * (1 - ((x - 1353) / 1353) ** 2) + 50;
        return `<path d="M${x} ${y.toFixed(0)}h14v236h-14z" fill="${c('#ffffff')}"/>`;
      },
    ).join('')}`,
    front: stack(
      at(
        420,
        1600,
        regrade(
          '<path d="M-90 -60h150l60 -50l10 8l-54 60v42h-10v-36h-140v36h-10z" fill="#ffffff"/><path d="M-84 -72h140v14h-140z M56 -70l62 -50l10 12l-60 48z" fill="#5fb0d0"/>',
          c,
        ),
        2.2,
      ),
      at(
        2200,
        1610,
        regrade(
          '<path d="M-6 -330h12v330h-12z" fill="#c89a70"/><path d="M-190 -300Q0 -440 190 -300Q95 -330 0 -300Q-95 -330 -190 -300z" fill="#ff8a6a"/><path d="M-96 -322Q-50 -372 0 -382V-300Q-48 -322 -96 -322z M96 -322Q50 -372 0 -382V-300Q48 -322 96 -322z" fill="#fff4e4"/>',
          c,
        ),
        1.8,
      ),
      at(1000, 130, fairyLights(900, 30, 22), 2),
      sunlight(time),
    ),
  };
};

export const hotSpring: Place = time => {
  const c = grade(time, 'outside');
  // As with the other ramps, the markup in bath must be drawn too; it opens the middle plane,
  // ahead of the ellipse that uses bathFill.
  const [bath, bathFill] = ramp([
    [0, c('#bfe8e0')],
    [1, c('#5fa8b0')],
  ]);
  // Stones line just the far half of the pool. The angle runs from pi to two pi, and dividing by
  // 14 lets the 15 stones include both ends: the first is at (173, 1320), the eighth at (1353,
  // 1050), the last at (2533, 1320). The near side stays open.
  const stones = Array.from({ length: 15 }, (_, i) => {
    const a = Math.PI * (1 + i / 14);
    // The pale second ellipse is the light on the stone, shifted 20 left and 20 up. It varies with
    // the same remainders as the stone, so a larger stone gets a larger highlight.
    return `<ellipse cx="${(1353 + Math.cos(a) * 1180).toFixed(0)}" cy="${(1320 + Math.sin(a) * 270).toFixed(0)}" rx="${130 + (i % 3) * 24}" ry="${74 + (i % 2) * 16}" fill="${c(['#8f8aa0', '#a49cae', '#7a7690'][i % 3] as Colour)}"/><ellipse cx="${(1333 + Math.cos(a) * 1180).toFixed(0)}" cy="${(1300 + Math.sin(a) * 270).toFixed(0)}" rx="${80 + (i % 3) * 14}" ry="${34 + (i % 2) * 8}" fill="${c('#c4bccc')}" fill-opacity=".6"/>`;
  }).join('');
  // The bathhouse is regraded with one exception: its window colour is returned unchanged, so the
  // windows stay warm at night. That test compares text, so the colour given to storey and the one
  // in the callback must be changed together. The roof is placed 200 up on a storey of 210 and
  // overlaps it by 10. The pool's top edge is at 1380 - 330 = 1050, where the middle stone sits,
  // and the stones are painted after the water to cover its rim.
  return {
    back: stack(
      sky(WIDE, 1000, time),
      at(0, 420, ridge(WIDE, 520, c('#7f98a8'), 9, c('#c8d4cc'))),
      Array.from({ length: 11 }, (_, i) =>
        at(i * 270, 880, regrade(foliage(380, 330, i % 4 === 1 ? '#f0a8b4' : '#6f9f78', i + 4), c)),
      ).join(''),
      at(
        2050,
        1010,
        `${regrade(storey(700, 210, '#8a5a44', '#ffdf9a', 6), colour => (colour === '#ffdf9a' ? colour : c(colour)))}${at(0, -200, regrade(oldRoof(900, 150, '#4f5a68', '#c8a070'), c))}`,
      ),
      `<rect y="980" width="${WIDE}" height="${HIGH - 980}" fill="${c('#8fa888')}"/>`,
    ),
    middle: `${bath}<ellipse cx="1353" cy="1380" rx="1190" ry="330" fill="${bathFill}"/>${stones}${[
      [500, 1300],
      [900, 1220],
      [1500, 1200],
      [1900, 1280],
      [1250, 1380],
    ]
      .map(([x, y]) => at(x as number, y as number, steam(70, 150, 0.34), 2.6))
      .join('')}`,
    front: stack(
      at(
        330,
        1500,
        `${glow(0, -90, 130, '#ffb45a', 0.8)}<path d="M-12 -40h24v40h-24z M-40 0h80v14h-80z" fill="${c('#8f8aa0')}"/><path d="M-28 -96h56v56h-56z" fill="#ffe0a0"/><path d="M-52 -96Q0 -150 52 -96z" fill="${c('#7a7690')}"/>`,
        2.4,
      ),
      at(
        2300,
        1500,
        regrade(
          '<ellipse cx="0" cy="0" rx="86" ry="20" fill="#c8946a"/><path d="M-80 -30q80 34 160 0l-6 30q-74 30 -148 0z" fill="#d9a878"/><path d="M-30 -74h22v40h-22z M8 -62h20v30h-20z" fill="#ffffff"/>',
          c,
        ),
        2,
      ),
      at(300, 90, lanterns(860, 8, time !== 'day'), 2.4),
      sunlight(time),
    ),
  };
};

/** A long lane, a bright target. */
export const archery: Place = (time, frame) => {
  const set = stage(standing(frame, 1353), grade(time, 'inside'));
  const { colour: c, floor, side, stand, shine, box } = set;
  // The sign hangs 6 in front of this depth and the targets stand at 1220, so a shorter hall means
  // moving the targets as well.
  const far = 1300;
  const shell = room(set, {
    left: -420,
    right: 420,
    far,
    high: 330,
    floor: '#c49a6c',
    wall: '#e8cfa8',
    ceiling: '#8a5f48',
    skirting: '#8a5f48',
  });
  // The discs go from the largest to the smallest, as each covers the middle of the one before;
  // reversed, just the white one would show. The cone of light starts at 330, the height of the
  // ceiling, slightly nearer than the target, so it falls over it.
  const target = (x: number) =>
    `${stand([x, 0, 1220], `<path d="M-40 0l30 -170M40 0l-30 -170" stroke="#8a5a40" stroke-width="10"/><circle cy="-130" r="66" fill="#ffffff"/><circle cy="-130" r="53" fill="#3a4a68"/><circle cy="-130" r="40" fill="#5fb0d8"/><circle cy="-130" r="27" fill="#e8504a"/><circle cy="-130" r="13" fill="#ffd24a"/>`)}${shine([x, 330, 1180], cone(330, 120, '#fff0c0', 0.4))}`;
  // Lane lines are 4 wide and start at x + 68, so they are centred 70 to the right of a target,
  // halfway to the next. They begin at depth 260 and run 960, ending at 1220 where the targets
  // stand. The bow and quiver are placed at height 74, the top of the counter.
  return {
    back: `${shell}${[360, 620, 880].map(z => [-420, 420].map(x => stack(side(x, 0, z).rect(0, 70, 170, 180, c('#8a5f48')), side(x, 0, z).rect(8, 78, 154, 164, '#fff3d8'), [46, 84, 122].map(u => side(x, 0, z).rect(u, 78, 4, 164, c('#a87858'))).join(''), side(x, 0, z).rect(8, 158, 154, 4, c('#a87858')))).join('')).join('')}${[-280, -140, 0, 140, 280].map(x => floor(x + 68, 0.3, 260).rect(0, 0, 4, 960, c('#ffffff'))).join('')}${[-280, -140, 0, 140, 280].map(target).join('')}${shine([0, 286, far - 6], '<rect x="-330" y="-66" width="660" height="112" fill="#fff8e8" stroke="#8a5f48" stroke-width="10"/><text y="20" font-family="ZCOOL KuaiLe" font-size="84" text-anchor="middle" fill="#3a2340">先呼吸，再松手</text>')}`,
    middle: stack(
      box([-420, 0, 330], [840, 74, 14], '#8a5f48'),
      stand(
        [-300, 74, 336],
        '<path d="M0 0Q70 -90 0 -180" fill="none" stroke="#a8603f" stroke-width="7"/><path d="M0 0V-180" stroke="#ffffff" stroke-width="2"/>',
      ),
      stand(
        [300, 74, 336],
        '<path d="M-18 -70h36l-6 70h-24z" fill="#7a4a3a"/><path d="M-10 -70v-44M0 -70v-50M10 -70v-42" stroke="#e8c088" stroke-width="4"/><path d="M-14 -114h8v12h-8z M-4 -120h8v12h-8z M6 -112h8v12h-8z" fill="#e8504a"/>',
      ),
    ),
    front: time === 'day' ? sunlight(time) : lamplight(1353, 620, 900, 0.8),
  };
};
