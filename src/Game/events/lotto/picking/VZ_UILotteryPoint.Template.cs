public sealed partial class VZ_UILotteryPoint
{
    public static SceneObject Template(bool isRed)
    {
        // The plain art is used twice: as the ball's first sprite and as the one that Unpick
        // brings back.
        var (plain, picked) = isRed ? ("lotto-ball-red", "lotto-ball-red-picked") : ("lotto-ball", "lotto-ball-picked");
        var number = LottoBall.Template(plain, isRed ? 1.45f : 0.96f, isRed ? 60 : 42, out var ball, out var digits);
        // One instance goes both onto the object and into _button, so Init hooks its click to the
        // button that the player presses.
        var button = new Button();
        // The ball swells when it is picked, so it doesn't also give way.
        return number.With(button, new VZ_ButtonAnimation { ifPlayAnimation = false }, new VZ_UILotteryPoint
        {
            _textIndex = digits,
            _button = button,
            _pointImage = ball,
            _chooseSprite = Kit.Art(picked),
            _chooseSprite_n = Kit.Art(plain),
        });
    }
}
