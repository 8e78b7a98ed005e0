/*
 * Carries the game and server times around a clock adjustment, fixed once constructed.
 */
using TamselFramework;

public sealed record UnbiasedTimeAdjustEvent(
    long oldGameTime, long currentGameTime, long oldServerWithSystemOffsetTime,
    long currentServerWithSystemOffsetTime, long currentServerTime) : MarloGameEvent;
