/// <summary>An obstacle that grows onto its neighbours when it was not hit in a move.</summary>
public sealed class QZ_NerraNodeFoam : QZ_NerraNodeInstance
{
    private QZ_GameNerraNodeFoam? _gameFoamNode;

    public override void BindSceneNode(QZ_GameNerraNode sceneNode)
    {
        base.BindSceneNode(sceneNode);
        _gameFoamNode = sceneNode as QZ_GameNerraNodeFoam;
    }

    /// <summary>Shows it fully grown.</summary>
    public void InitWithoutAnim() => _gameFoamNode?.InitWithoutAnim();

    /// <summary>Lets it creep in.</summary>
    /// <param name="dir">The way from the foam that it grew from.</param>
    public void PlayInitAnim(QZ_NerraScene.PuzzleDir dir) => _gameFoamNode?.PlayInitAnim(dir);
}
