/*
 * Names six kinds of sound wave, numbered from 0 upward.
 */
namespace Content.Sounds;

public enum Wave { Sine, Triangle, Saw, Pulse, Noise, Pluck }
