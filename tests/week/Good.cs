namespace Tests.Week;

/// <summary>What the player keeps books of. Cash is counted in cents.</summary>
internal enum Good { Coins, Cash, Rockets, Bomb, Ball, Hammer, SuperHammer, Brush }
