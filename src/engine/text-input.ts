/** A field to type in. */
import { Control } from './control';

export class TextInput extends Control {
  text = '';
  prompt = '';
  fontSize = 28;
  color = '#000000';
  align: 'left' | 'center' = 'left';
  maxChars = 0;
  digitsOnly = false;
}
