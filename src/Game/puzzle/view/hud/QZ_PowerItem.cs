/*
 * Builds the button of a power and switches it between a locked and an open look. Template makes
 * both looks as children of one object and hands their parts to the component, which starts out
 * locked. SetPowerCount then has to be called to show the real state: it asks whether the power is
 * open and fills in either the level text or the count. The mark of the armed power is switched
 * apart from this, by SetChecked and ToggleChecked.
 */
namespace Quarvel.UI.Puzzle;

/// <summary>The button of a power: how many are left, whether one is armed, and from which level on it can be had.</summary>
public sealed class QZ_PowerItem : Component
{
    public required OpenLevelType powerType { get; init; }
    public required Text itemNumTxt { get; init; }
    public required Text LockLevel { get; init; }

    /// <summary>The two looks of the button.</summary>
    public required SceneObject Open { get; init; }
    public required SceneObject Closed { get; init; }

    /// <summary>The number, or the sign that one can be bought.</summary>
    public required SceneObject Badge { get; init; }
    public required SceneObject Plus { get; init; }

    /// <summary>Around the button of the armed power.</summary>
    public required SceneObject Mark { get; init; }

    /// <summary>Shakes the lock, which is the answer to a tap on it.</summary>
    public required ClipPlayer Lock { get; init; }

    /// <summary>
    /// True from the start to match Template, which leaves Open inactive; after that only SetLocked
    /// writes it, together with both looks.
    /// </summary>
    public bool IsLocked { get; private set; } = true;

    public void SetPowerCount(int itemId)
    {
        SetLocked(!VZ_OpenLevelManager.Instance.IsOpen((int)powerType));
        if (IsLocked)
        {
            // Without a row for this power the text is emptied, so no level from an earlier call
            // stays.
            LockLevel.Value = VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo((int)powerType) is { } row
                ? TranslateManager.Instance.Translate($"{LanguageEnum.UI_Common_Level}", row.LevelInfo.openLevel) : "";
            return;
        }
        // A count of 3 shows the badge with a 3, a count of 0 shows the plus alone.
        var count = VZ_UserItemManager.Instance.GetCount(itemId);
        itemNumTxt.Value = $"{count}";
        (Badge.Active, Plus.Active) = (count > 0, count == 0);
    }

    public void SetLocked(bool on)
    {
        IsLocked = on;
        (Open.Active, Closed.Active) = (!on, on);
    }

    public void SetEnabled(bool on) => Object.Get<Button>()!.Enabled = on;

    public void SetChecked(bool on) => Mark.Active = on;

    /// <summary>
    /// Mark itself holds the state, so there is no second flag to keep in step.
    /// </summary>
    public void ToggleChecked() => SetChecked(!Mark.Active);

    public static SceneObject Template(string icon, OpenLevelType opens, Action click)
    {
        const float scale = 0.9f;
        var label = Kit.Label("", 38, 176).At(0, -48);
        label.Text.Color = Kit.Pale;
        var dim = Kit.Picture(icon, 1.1f).At(0, 8);
        dim.Image.Alpha = 0.4f;
        var closed = Kit.Picture("slot-locked");
        // Does not play when the lock appears, only when asked. The swings die out from 20 degrees
        // to 0 within half a second.
        var shake = new ClipPlayer
        {
            PlaysOnShow = false,
            Clips =
            {
                new Clip("shake", 0.5f).Turn("", (0, 0), (0.07f, 20), (0.17f, -18), (0.27f, 13), (0.37f, -7), (0.5f, 0))
                    .Scale("", (0, 1), (0.1f, 1.3f), (0.35f, 1.2f), (0.5f, 1)),
            },
        };
        closed.Children.Add([dim, Kit.Picture("lock", 0.84f).With(shake).At(0, 22), label]);

        var mark = Kit.Picture("slot-picked");
        mark.Active = false;
        SceneObject badge = Kit.Picture("badge").At(70, -70), count = Kit.Label("", 40, 70), plus = Kit.Picture("badge-plus").At(70, -70);
        badge.Children.Add(count.At(0, 2));
        var open = new SceneObject("Open") { Active = false, Children = { Kit.Picture("slot"), mark, Kit.Picture(icon, 1.3f).At(0, 6), badge, plus } };

        var button = new SceneObject("Power")
        {
            Size = closed.Size,
            Scale = new(scale),
            Components =
            {
                new QZ_PowerItem
                {
                    powerType = opens, itemNumTxt = count.Text, LockLevel = label.Text, Open = open, Closed = closed, Badge = badge, Plus = plus,
                    Mark = mark, Lock = shake,
                },
            },
            Children = { closed, open },
        };
        return Kit.Press(button, click);
    }
}
