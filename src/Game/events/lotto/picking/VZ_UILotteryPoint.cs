/// <summary>A number to pick.</summary>
public sealed partial class VZ_UILotteryPoint : Component
{
    private Action<bool, int>? _chooseItemAction;

    public required Text _textIndex { get; init; }
    public required Button _button { get; init; }
    public required Image _pointImage { get; init; }

    // Picked, and not.
    public required Sprite? _chooseSprite { get; init; }
    public required Sprite? _chooseSprite_n { get; init; }

    /// <summary>Its number.</summary>
    public int _index { get; private set; }

    public bool _bChoose { get; private set; }

    /// <param name="picked">Told after each click whether it is picked now, and its number.</param>
    public void Init(int number, Action<bool, int> picked)
    {
        (_index, _chooseItemAction, _textIndex.Value) = (number, picked, $"{number}");
        Unpick();
        _button.RemoveClick(OnChooseClick);
        _button.AddClick(OnChooseClick);
    }

    public void OnChooseClick()
    {
        Show(!_bChoose);
        Get<ClipPlayer>()?.Play();
        _chooseItemAction?.Invoke(_bChoose, _index);
    }

    /// <summary>Tells nobody.</summary>
    public void Unpick() => Show(false);

    private void Show(bool isPicked) => (_bChoose, _pointImage.Sprite) = (isPicked, isPicked ? _chooseSprite : _chooseSprite_n);
}
