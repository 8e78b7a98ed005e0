/*
 * Builds the popup that names the goals of a level, with an animated heading, a row of targets and
 * an offer of extra steps for a video. The parts are made first and then given to the view, and a
 * click anywhere on the popup closes it.
 */
using Quarvel.UI.Common;

public sealed partial class VZ_UIGameTargeting
{
    public static SceneObject Template()
    {
        VZ_UIGameTargeting? view = null;
        // The targets component sits on this row and also uses it as its targetNode, so the goals
        // are laid out by the RowLayout here.
        var row = new SceneObject("Targets") { Size = new(832, 230), Components = { new RowLayout { Spreads = true } } };
        var targets = new QZ_LevelTargets { targetNode = row };
        row.Components.Add(targets);

        var title = LanguageArt.Word("Title", "word-goals", 1);
        // The clip finds its part by the name "Title", which must match the name given to the word
        // above. It stays at zero size for 0.25 seconds, swells to 1.14 and settles at 1.
        var skeleton = LanguageArt.Figure("word-goals", "Title",
            new Clip("in", 0.75f).Scale("Title", (0, 0), (0.25f, 0), (0.5f, 1.14f), (0.64f, 0.97f), (0.75f, 1)));
        var heading = new SceneObject("Heading") { Components = { skeleton }, Children = { title } };
        var offer = Kit.VideoButton(LanguageEnum.UI_Button_Add3Step, () => view!.OnAddStepClick(), 620, 140).At(0, -330);
        // Hidden at first. The view gets it as watchAd and can show it from there.
        offer.Active = false;
        var hint = Kit.Label(new TextId("UI_Common_TapToGoOn"), TextSize.Large, 800).Pulses(0.05f, 1.2f).At(0, -480);

        // The null stands where other panels pass a close action, since the whole popup closes on
        // a click.
        var panel = PopupFrame.Panel(940, 440, heading, null, Kit.Board("inset", 840, 270).At(0, -22), row.At(0, -22), offer, hint);
        view = new VZ_UIGameTargeting { watchAd = offer, Skeleton = skeleton, targets = targets };
        var root = PopupFrame.Around(view, panel);

        // After the frame, which would make the whole popup shrink when it is pressed.
        var anywhere = new Button { Click = view.Close };
        view.buttons!.Add(anywhere);
        return root.With(anywhere);
    }
}
