using System.Collections;

/// <summary>The game's line to its server. There is none yet: what is asked for never comes.</summary>
public sealed class VZ_NetworkHost : TamselFramework.Singleton<VZ_NetworkHost>
{
    public void FetchFriends(List<string> friendUDIDs) { }

    /// <summary>Uploads the total score of the Quenbrel mode.</summary>
    public IEnumerator crTryToSetQuenBrelScore()
    {
        yield break;
    }
}
