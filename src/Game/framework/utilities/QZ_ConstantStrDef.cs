/// <summary>By what the stores know the game.</summary>
public static class QZ_ConstantStrDef
{
    public const string IOSAPPID = "";
    public const string AndroidPackageName = "fairground.blast";
}
