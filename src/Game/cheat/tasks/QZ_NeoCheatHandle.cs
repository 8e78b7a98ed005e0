/// <summary>This game has no tasks of its own: its tools are on <see cref="VZ_CheatPanelMain"/>.</summary>
public sealed class QZ_NeoCheatHandle : QZ_ICheatHandler
{
    public void Init(QZ_CheatManager manager) { }
}
