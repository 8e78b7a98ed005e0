namespace Quarvel.LevelData;

public enum TeleportType { In = 0, Out = 1, None = 2 }
