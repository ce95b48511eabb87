/*
 * Checks the module table through its lookups, then the two helpers that rest on it, loading in
 * the background and closing by number. Each test starts the engine anew and registers the hall's
 * list of files.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, registry, startEngine } from '#engine';
import { ModuleManager } from '#game/common/load/ModuleManager';
import { ResConfig } from '#game/hall/ResConfig';
import { Module } from '#game/qv/framework/mvc/Module';
import { World } from '../../../../tests/headless/world';
import { ModuleCloser } from './ModuleCloser';
import { ModulePreload } from './ModulePreload';
import { ModulesConfig } from './ModulesConfig';

const HALL = ModulesConfig.MODULE_HALLMODULE;

beforeEach(() => {
  startEngine(new World({}).platform(() => {}));
  // The table says hall.ResConfig.config; the lookup cuts off the ending and asks the registry for
  // this name.
  registry.declare('hall.ResConfig', ResConfig);
});

// A known row without a screen gives undefined, while an unknown key gives 1.
test.each([
  ['the module of number -2', () => ModulesConfig.getModuleByGameid(-2), HALL],
  ['the module of no number', () => ModulesConfig.getModuleByGameid(5), 'login.LoginModule'],
  ['the screen of the hall', () => ModulesConfig.getModuleScreenType(HALL), undefined],
  ['the screen of a stranger', () => ModulesConfig.getModuleScreenType('x.Y'), 1],
  ['the files of the hall', () => ModulesConfig.getModuleResList(HALL), ResConfig.config],
  ['the files of the title', () => ModulesConfig.getModuleResList('login.LoginModule'), undefined],
  ['all but the title', () => ModulesConfig.getModulesKey(['login.LoginModule']), ['base.BaseModule', HALL]],
])('the table knows %s', (_name, ask, answer) => {
  expect(ask()).toEqual(answer);
});

test('the hall comes in the background, and is there at once when it is asked for', async () => {
  const preload = ModulePreload.instance;
  preload.loadResComplete();
  // With base and login skipped only the hall is left, and its key is set before its files have
  // come.
  expect(preload.currAutoLoadKey).toBe(HALL);
  await vi.waitFor(() => expect(preload.currAutoLoadKey).toBe(''));
});

test('a module closes by its number', () => {
  registry.declare(HALL, class extends Module {});
  const module = ModuleManager.instance.open(HALL, new Box());
  expect(module?.isOpen).toBe(true);
  // Numbers are compared as strings, so '-2' finds the same row as -2.
  ModuleCloser.CloseModuleByGid('-2');
  expect([module?.isOpen, ModuleCloser.getModule(HALL)]).toEqual([false, module]);
  expect(ModuleCloser.close('x.Y')).toBeUndefined();
});
