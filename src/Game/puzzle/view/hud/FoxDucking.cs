/// <summary>The fox ducks behind the counter while the game is over: the panels that come then bring a fox of their own.</summary>
public sealed class FoxDucking : Component
{
    private const float Depth = 300, Seconds = 0.3f;

    private bool isDown;

    protected override void HandleFrame()
    {
        var isOver = QZ_NerraGameMain.IsGamePlaying && QZ_NerraGameMain.Instance.State == GameState.GameOver;
        if (isOver == isDown)
            return;
        isDown = isOver;
        Host.Current.Tweens.Stop(Object);
        Object.LocalMoveYTo(isDown ? -Depth : 0, Seconds).Ease(isDown ? Ease.InQuad : Ease.OutBack);
    }
}
