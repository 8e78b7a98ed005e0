/// <summary>Where what a player does in a level could be noted down. Nothing is.</summary>
public static class QZ_UserDataInMatchManager
{
    public static void ModifyDataWhileFail() { }
    public static void ModifyDataWhileSuccess() { }
    public static void RecordDataWhileAddMove() { }
    public static void RecordFailDataToConstruct() { }
    public static void RecordSuccessDataToConstruct() { }
    public static void ResetMoreMovePanelIndex() { }
}
