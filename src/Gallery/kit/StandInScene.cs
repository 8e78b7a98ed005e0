/*
 * Shows a sheet with two answers and a strip of text. Both the strip button and the OK answer go
 * through Tell, which removes the strip before making another, so they do not pile up.
 */
using StandIns;

namespace Gallery;

public sealed class StandInScene() : GalleryScene("stand-in", "the sheet and the strip on which stand-ins speak")
{
    /// <summary>
    /// Null until Tell first runs, and handed to Remove even then.
    /// </summary>
    private SceneObject? strip;

    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(("sheet", Ask), ("strip", Tell));

    private void Ask() => StandInScreen.Sheet("A question", "Shall the strip come down?",
        [new(LanguageEnum.UI_Common_NotNow, () => StandInScreen.Remove(strip), Kit.ButtonColor.Blue), new(LanguageEnum.UI_Button_OK, Tell)],
        new TextId("UI_Common_Message2"), "icon-life");

    private void Tell()
    {
        StandInScreen.Remove(strip);
        strip = StandInScreen.Strip("This line blocks nothing.");
    }
}
