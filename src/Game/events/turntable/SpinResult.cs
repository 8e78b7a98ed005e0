/// <summary>What a draw gave.</summary>
public sealed class SpinResult(VZ_GameDataTurnTable row)
{
    public VZ_GameDataTurnTable _TurnTable { get; } = row;

    /// <summary>The pity counter forced the row.</summary>
    public bool _bFixWin { get; private set; }

    public void SetFixWin(bool isForced) => _bFixWin = isForced;
}
