/// <summary>Where a cash gain comes from; it decides about caps and rounding.</summary>
public enum DollarSource { LoginBonus, GameLevel, SpinGame, FreeSpinGame, LevelPass, Count }
