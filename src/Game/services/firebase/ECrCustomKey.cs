namespace Quarvel.Air.Firebase;

/// <summary>What a crash report says about the player, sent by name.</summary>
public enum ECrCustomKey { DeviceId, UDID, GameMode, DistinctId, CurrentLevel, Count }
