/** What a picture shows until somebody draws it: its name, on the night colour of the game. */
import { type Picture, picture, uid } from '#art/picture';

export function nameCard(path: string, width: number, height: number): Picture {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/\.\w+$/, '');
  const short = Math.min(width, height);
  // The smallest limit wins: on a card of 300 by 200, 7 letters give min(56, 60, 64.3) = 56, but
  // 30 letters give 450 / 30 = 15.
  const size = Math.min(56, short * 0.3, (width * 1.5) / name.length);
  return picture(width, height, () => {
    const night = uid('night');
    return `
      <linearGradient id="${night}" x2="0" y2="1">
        <stop stop-color="#3b2547"/><stop offset="1" stop-color="#6b3d5c"/>
      </linearGradient>
      <rect width="${width}" height="${height}" rx="${Math.min(28, short * 0.14)}" fill="url(#${night})"/>
      <circle cx="${width / 2}" cy="${height * 0.36}" r="${short * 0.14}" fill="#ffc76b" opacity=".9"/>
      <text x="${width / 2}" y="${height * 0.36 + short * 0.14 + size * 1.4}" text-anchor="middle"
        font-size="${size}" fill="#ffe9c7">${name}</text>`;
  });
}
