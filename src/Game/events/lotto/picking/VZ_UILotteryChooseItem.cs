/// <summary>One place on a ticket: empty, picked, or matched by the draw.</summary>
public sealed partial class VZ_UILotteryChooseItem : Component
{
    public required Text _textIndex { get; init; }
    public required Image _pointImage { get; init; }

    // Picked, empty and matched.
    public required Sprite? _chooseSprite { get; init; }
    public required Sprite? _chooseSprite_n { get; init; }
    public required Sprite? _correctSprite { get; init; }

    public required TextLook _chooseMaterial { get; init; }
    public required TextLook _correctMaterial { get; init; }

    /// <summary>Its number; 0 while it is empty.</summary>
    public int _index { get; private set; }

    /// <summary>
    /// True from Fill until Empty, whether the ball looks picked or matched. VZ_UILotterySelfChoose
    /// finds its next free slot by this, not by the number.
    /// </summary>
    public bool _bChoose { get; private set; }

    public void Set(int number)
    {
        Fill(number);
        Show(isMatch: false);
    }

    public void Correct(int number)
    {
        Fill(number);
        Show(isMatch: true);
    }

    /// <summary>
    /// The text's look stays as it was, which can't be seen without digits; the next Set or Correct
    /// chooses it again through Show.
    /// </summary>
    public void Empty() => (_index, _bChoose, _textIndex.Value, _pointImage.Sprite) = (0, false, "", _chooseSprite_n);

    /// <summary>
    /// Changes only the look: the number and _bChoose stay, and no clip plays, unlike in Correct.
    /// </summary>
    public void ChooseToCorrect()
    {
        Host.Current.Log.Error(nameof(ChooseToCorrect));
        Show(isMatch: true);
    }

    public void CorrectToChoose()
    {
        Host.Current.Log.Error(nameof(CorrectToChoose));
        Show(isMatch: false);
    }

    private void Fill(int number)
    {
        (_index, _bChoose, _textIndex.Value) = (number, true, $"{number}");
        // The number is stored in either case, but the clip plays only on an active place, so a
        // place must be activated before it is filled if it is to animate.
        if (IsActiveAndEnabled)
            Get<ClipPlayer>()?.Play();
    }

    private void Show(bool isMatch) =>
        (_pointImage.Sprite, _textIndex.Look) = isMatch ? (_correctSprite, _correctMaterial) : (_chooseSprite, _chooseMaterial);
}
