/*
 * Puts the cash page on a plain stage. The money is added first, so the page starts with a
 * balance.
 */
namespace Gallery;

public sealed class CashPageScene() : GalleryScene("cash-page", "the cash page, with money to spend; try --country ID and --country BR")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static stage =>
    {
        CashScene.GetMoney();
        stage.Object.Children.Add(VZ_GameCash.Template());
    });
}
