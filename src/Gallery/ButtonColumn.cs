using System.Collections;

namespace Gallery;

/// <summary>The buttons of a scene that opens panels, down the left edge. Each is named like its caption: <c>--tap prize@1</c>.</summary>
public static class ButtonColumn
{
    public const string Name = "ButtonColumn";

    /// <summary>The name that the column takes once it has pressed the chosen button: <c>--shot FILE@Chosen+1</c>.</summary>
    public const string ChosenName = "Chosen";

    private const float Width = 220, Height = 80, Step = 90;
    private const int Rows = 16;

    private static readonly PerHost<string> chosen = new(static () => "");

    /// <summary>The caption of a button that is pressed without a tap, as in <c>--scene dialogs/settings</c>. The column then hides.</summary>
    public static string Chosen
    {
        get => chosen.Value;
        set => chosen.Value = value;
    }

    /// <summary>A screen of its own, above the scene and below its panels.</summary>
    public static SceneObject Build(params IEnumerable<(string Caption, Action Open)> buttons)
    {
        var column = new SceneObject(Name) { IsScreen = true, Components = { new Canvas { Layer = SortingLayer.Top, Order = CanvasOrder.Gallery } } };
        foreach (var (index, (caption, open)) in buttons.Index())
            column.Children.Add(Kit.WideButton(Kit.ButtonColor.Blue, Kit.Label(caption, 32, Width - 40), open, Width, Height)
                .Named(caption).On(Width / 2 + 10 + index / Rows * (Width + 10), 460 + index % Rows * Step));
        return column.With(new Presser());
    }

    /// <summary>The same, but unless another is chosen the first button is pressed at the start.</summary>
    public static SceneObject Opening(params IEnumerable<(string Caption, Action Open)> buttons)
    {
        var column = Build(buttons);
        column.Get<Presser>()!.OpensFirst = true;
        return column;
    }

    private sealed class Presser : Component
    {
        public bool OpensFirst;

        protected override void HandleStarted()
        {
            if (Chosen != "")
                StartRoutine(PressChosen());
            else if (OpensFirst)
                Object.GetInChildren<Button>()!.Press();
        }

        private IEnumerator PressChosen()
        {
            // Above the real game, the column is there long before its level, whose goals would cover what it opens.
            var scenes = Host.Current.Scenes;
            while (scenes.Find<GalleryStage>() == null && scenes.Find<VZ_UIGameTargeting>() == null)
                yield return null;
            while (scenes.Find<VZ_UIGameTargeting>() != null)
                yield return null;
            if (Object.Children.FirstOrDefault(static button => button.IsNamed(Chosen)) is not { } found)
            {
                Host.Current.Log.Error($"The scene has no button \"{Chosen}\".");
                yield break;
            }
            found.GetInChildren<Button>()!.Press();
            foreach (var button in Object.Children)
                button.Active = false;
            Object.Name = ChosenName;
        }
    }
}
