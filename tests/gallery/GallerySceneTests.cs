/*
 * Opens each known gallery scene in a headless game, presses the buttons of its column one by one,
 * with the panels cleared in between, and expects no fault.
 */
using Gallery;

namespace Tests.Scenes;

public sealed class GallerySceneTests
{
    public static TheoryData<string> Names => [.. GalleryScene.Known.Select(scene => scene.Name)];

    [Theory, MemberData(nameof(Names))]
    public void A_scene_opens_and_its_buttons_work_without_an_error(string name)
    {
        using var game = new HeadlessGame(new() { Scene = name });
        game.Pass(4);
        Assert.Equal(name.ToLowerInvariant(), name);
        Assert.False(game.Host.DrawOrder.BackToFront().IsEmpty);
        // A scene without the column passes if it draws something without a fault.
        foreach (var button in game.Host.Scenes.FindObject(ButtonColumn.Name)?.GetAllInChildren<Button>() ?? [])
        {
            button.Press();
            game.Pass(1);
            VZ_UIManager.Instance.ClearPanel();
            game.Step();
        }
        Assert.Empty(game.Faults);
    }
}
