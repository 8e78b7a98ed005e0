/// <summary>The looks of the texts in each language.</summary>
public sealed class LanguageSDFConfig
{
    private const string DefaultName = "Mesh_Oduda-Bold-Demo";

    /// <summary>For English.</summary>
    public LanguageSDFMats Mesh_Oduda_Bold_Demo { get; init; } = new(DefaultName);

    /// <summary>For Indonesian.</summary>
    public LanguageSDFMats ID_SDF { get; init; } = new(DefaultName);

    public LanguageSDFMats? GetSDFByName(string name) => Array.Find([Mesh_Oduda_Bold_Demo, ID_SDF], mats => mats.SDFName == name);
}
