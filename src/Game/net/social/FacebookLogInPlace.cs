/// <summary>Where a login was started, which decides what follows it.</summary>
public enum FacebookLogInPlace { None, AskForStamina, AskForUnlock, SendStamina, Share, TeamConnect }
