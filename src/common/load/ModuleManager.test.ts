import { beforeEach, expect, test, vi } from 'vitest';
import { Box, registry, startEngine } from '#engine';
import { ScreenContext } from '#game/baseClass/fsm/ScreenContext';
import { ScreenModule } from '#game/baseClass/fsm/ScreenModule';
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { World } from '../../../tests/headless/world';
import { ModuleManager } from './ModuleManager';

let log: string[] = [];

function screen(name: string): new () => AbstractLayer {
  return class extends AbstractLayer {
    override init(): void {
      log.push(`make ${name}`);
    }
    override onAdd(): void {
      log.push(`show ${name}`);
    }
    override onRemove(): void {
      super.onRemove();
      log.push(`hide ${name}`);
    }
  };
}

class Title extends ScreenModule {
  protected readonly screen = new ScreenContext('Title', this, this.empty, screen('title'));
}

class Player extends ScreenModule {
  protected readonly screen = new ScreenContext('Player', this, this.empty, screen('player'));
}

class Broken extends ScreenModule {
  protected readonly screen = new ScreenContext('Broken', this, this.empty, screen('broken'));
  protected override onInit(): void {
    throw new Error('no picture');
  }
}

const world = new World({});
const layer = new Box();

beforeEach(() => {
  startEngine(world.platform(() => {}));
  for (const [name, found] of Object.entries({ Title, Player, Broken })) registry.declare(name, found);
  log = [];
});

test('a module opens before the other one closes, and its screen comes back as it was made', () => {
  const { instance } = ModuleManager;
  for (const name of ['Title', 'Player', 'Player', 'Title']) instance.open(name, layer);
  expect(log).toEqual([
    'make title',
    'show title',
    'make player',
    'show player',
    'hide title',
    'show title',
    'hide player',
  ]);
  expect(instance.open('Nobody', layer)).toBeUndefined();
  expect(() => new Title()).toThrow('单例');
});

test('a module that fails to start says so to the reader', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  ModuleManager.instance.open('Broken', layer);
  expect(error.mock.lastCall?.join(' ')).toContain('no picture');
  expect(world.notices).toHaveLength(1);
});
