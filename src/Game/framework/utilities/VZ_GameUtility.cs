using TamselFramework;

public static partial class VZ_GameUtility
{
    public const int EventType = 2;
    public const float IphoneXTopOffset = 100;
    public const int ChristmasLevelOffset = 10000;
    public const int QuenbrelLevelOffset = 11000;
    public const int ChickLevelOffset = 12000;

    private static readonly PerHost<bool> lowMemory = new();
    private static readonly PerHost<string> currentLanguage = new(() => "English");

    /// <summary>Set at start-up on devices with less than 300 MB.</summary>
    public static bool isLowMemory
    {
        get => lowMemory.Value;
        set => lowMemory.Value = value;
    }

    /// <summary>
    /// The full name of a language that needs a font or a size of its own. Only tools for testing choose one: the player
    /// chooses a <see cref="TranslateManager.CurrentLanguage"/>, and those need neither.
    /// </summary>
    public static string CurrentLanguage
    {
        get => currentLanguage.Value;
        set => currentLanguage.Value = value;
    }

    /// <summary>Picks an index by weight; the count of the list when all weights are 0.</summary>
    public static int GetRandomIndexFromList(IReadOnlyList<int> probs)
    {
        var sum = 0;
        for (var i = 0; i < probs.Count; i++)
            sum += probs[i];

        var drawn = Host.Current.Random.Range(0, sum);
        for (var i = 0; i < probs.Count; i++)
        {
            drawn -= probs[i];
            if (drawn < 0)
                return i;
        }

        return probs.Count;
    }

    /// <summary>Picks an element by weight; default when the lists differ in length or all weights are 0.</summary>
    public static T? RandomFromList<T>(IReadOnlyList<T> contents, IReadOnlyList<int> probs)
    {
        if (contents.Count != probs.Count)
        {
            GameDebug.LogError("Not same count from contents and probs");
            return default;
        }

        var index = GetRandomIndexFromList(probs);
        return index < contents.Count ? contents[index] : default;
    }

    /// <summary>Grows the list until the index lies in it.</summary>
    public static void AutoExpandList<T>(List<T> list, int index, T defaultValue)
    {
        while (list.Count <= index)
            list.Add(defaultValue);
    }

    /// <summary>Days left of the weekend event, which begins on Friday.</summary>
    public static int GetEventLeftDays() => UnbiasedTime.Instance.Now.DayOfWeek switch
    {
        DayOfWeek.Friday => 3,
        DayOfWeek.Saturday => 2,
        _ => 1,
    };

    public static int WeekEndLeftDays() => UnbiasedTime.Instance.Now.DayOfWeek switch
    {
        DayOfWeek.Saturday => 2,
        DayOfWeek.Sunday => 1,
        _ => 0,
    };

    public static bool IsInEventTime(DateTime current) => false;

    public static bool IsInThemeTime() => false;

    public static bool IsImageTestA() => false;

    public static int SwitchDiamondIdToInt(string id) => 0;

    public static string ShortenPriceString(string origin) => origin;

    /// <summary>From 100000 on in whole thousands: 123K.</summary>
    public static string TransformToShorterForm(long number) => number < 100000 ? $"{number}" : $"{number / 1000}K";

    public static bool NeedUsingDefaultFont() => CurrentLanguage == "Chinese (Simplified)";

    /// <summary>Languages with long words get smaller letters.</summary>
    public static float GetFontScaleFactor() => CurrentLanguage switch
    {
        "French (Standard)" => 0.78f,
        "German (Standard)" => 0.8f,
        "Spanish (Spain)" => 0.85f,
        _ => 1,
    };

    /// <summary>Counts days from the date of <paramref name="tick"/>, which is day 1.</summary>
    public static int CalculateTheDayAfterTick(long tick, DateTime current) =>
        (int)(current - new DateTime(tick).Date).TotalDays + 1;

    /// <summary>
    /// Shows a pooled effect that returns to its pool after <paramref name="timer"/> seconds and then calls back. With 0 it
    /// stays and never calls. Without a template or a puzzle scene it calls at once and gives none.
    /// </summary>
    /// <param name="localScale">Does not last: the effect ends up with a scale of 1 below its parent.</param>
    public static SceneObject? PlayPooledAutoNew(
        string path, SceneObject? parent, Vector3 worldPosition, Vector3 localScale, Vector3 localRot,
        Callback? cb = null, float timer = 1)
    {
        var scene = QZ_GameMain.Instance;
        var effect = scene.IsAlive() ? scene.LoadObject(path) : null;
        if (effect == null)
        {
            cb?.Invoke();
            return null;
        }

        effect.WorldPosition = worldPosition;
        effect.Scale = localScale;
        effect.Rotation = localRot;
        TransformUtility.SetParent(effect, parent, worldPositionStay: true);

        if (timer > 0)
            EngineTimer.Start(scene!, timer, () =>
            {
                QZ_GameMain.UnloadObject(effect);
                cb?.Invoke();
            });
        return effect;
    }
}
