/*
 * Plays the part of a finger, a wheel and a keyboard on a Host and checks how lists, buttons,
 * toggles, sliders, text fields and drop-downs answer. Each test hangs its controls under one
 * shared screen object, whose middle is the point all touches are measured from. The helpers queue
 * input and then step the host, since the controls are checked after the frame that takes the
 * input in. Handlers write to the log, which lets a test tell the player's actions from changes
 * made by code.
 */
using Engine;

namespace Tests.Engine;

public sealed class ControlTests : IDisposable
{
    private const float Frame = 1 / 30f;
    /// <summary>
    /// Objects are placed from the centre of the screen, so an object at position zero lies under
    /// this point, half of 1080 by 1920.
    /// </summary>
    private static readonly Vector2 Middle = new(540, 960);

    private readonly Host host = new();
    private readonly List<string> log = [];
    private readonly SceneObject screen;

    public ControlTests() => screen = host.Scenes.Add(new SceneObject("Screen") { IsScreen = true });

    public void Dispose() => host.Dispose();

    private void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            host.Step(Frame);
    }

    /// <summary>
    /// Press and release reach the host within one frame, so a tap has no time to turn into a drag.
    /// </summary>
    private void Tap(Vector2 offset = default)
    {
        host.Input.Press(Middle + offset);
        host.Input.Release(Middle + offset);
        Step();
    }

    /// <summary>
    /// Each value is the height above the middle, not a step from the last one: 20, 120 moves the
    /// finger by 20 and then by 100. The finger stays down, and the caller has to release it.
    /// </summary>
    private void Drag(params ReadOnlySpan<float> ys)
    {
        host.Input.Press(Middle);
        Step();
        foreach (var y in ys)
        {
            host.Input.Move(Middle + new Vector2(0, y));
            Step();
        }
    }

    /// <summary>
    /// The pivot is the top edge of the content and the view reaches 200 above its centre, so Y is
    /// 200 at the top of the list. At the bottom it is 200 plus what does not fit: 800 for a height
    /// of 1000 in a view of 400.
    /// </summary>
    private (ScrollView View, SceneObject Content) List(float height)
    {
        var content = new SceneObject("Content") { Size = new(400, height), Pivot = new(0.5f, 1), Position = new(0, 200, 0) };
        var view = new ScrollView { Content = content };
        screen.Children.Add(new SceneObject("View") { Size = new(400, 400), Components = { new Image(), view }, Children = { content } });
        return (view, content);
    }

    [Fact]
    public void A_list_follows_the_finger_and_glides_back_from_its_end()
    {
        var (view, content) = List(1000);
        Assert.Equal(1, view.Position.Y);
        Drag(20, 120);
        // The first 20 only start the drag; the 100 after them move the content from 200 to 300.
        Assert.Equal(300, content.Position.Y, 0.1f);
        host.Input.Move(Middle - new Vector2(0, 300));
        Step();
        // Following the finger fully would give 200 - 320 = -120. The range asks that the list
        // goes beyond its top but is held back on the way.
        Assert.InRange(content.Position.Y, 0, 199);
        host.Input.Release(Middle - new Vector2(0, 300));
        Step(60);
        Assert.Equal(200, content.Position.Y, 0.01f);
        view.Position = Vector2.Zero;
        Assert.Equal(800, content.Position.Y, 0.01f);
    }

    [Fact]
    public void A_flick_goes_on_until_code_moves_the_list()
    {
        var (_, content) = List(5000);
        Drag(20, 100, 180);
        host.Input.Release(Middle + new Vector2(0, 180));
        Step();
        var at = content.Position.Y;
        Step(3);
        Assert.True(content.Position.Y > at + 50);
        // Beyond the end, where the list would settle by itself.
        content.Position = new(0, 0, 0);
        Step(10);
        Assert.Equal(0, content.Position.Y);
    }

    [Fact]
    public void The_wheel_moves_a_list_by_steps_and_not_beyond_its_ends()
    {
        var (_, content) = List(1000);
        host.Input.Wheel(Middle, -1);
        Step(30);
        // One notch is worth about 160 points, and the tolerance leaves room for a glide that has
        // not quite ended.
        Assert.Equal(360, content.Position.Y, 8f);
        // Nine notches would carry the list far past its top, so this tries the limit at 200.
        host.Input.Wheel(Middle, 9);
        Step(60);
        Assert.Equal(200, content.Position.Y, 0.01f);
    }

    [Fact]
    public void A_touch_that_stops_a_gliding_list_is_no_click()
    {
        var (_, content) = List(5000);
        content.Children.Add(new SceneObject { Size = new(400, 5000), Components = { new Image(), new Button { Click = () => log.Add("clicked") } } });
        Drag(20, 100, 180);
        host.Input.Release(Middle + new Vector2(0, 180));
        // Two frames after the release the list is still gliding, which is what the next tap has
        // to interrupt.
        Step(2);
        Tap();
        var at = content.Position.Y;
        Step(5);
        Assert.Equal(at, content.Position.Y, 1f);
        Assert.Empty(log);
        Tap();
        Assert.Equal(["clicked"], log);
    }

    [Fact]
    public void A_list_shorter_than_its_view_stays_at_the_top()
    {
        var (view, content) = List(100);
        Drag(20, 200);
        host.Input.Release(Middle);
        Step(90);
        // With nothing to scroll, Y counts as 1, the same value as at the top of a long list.
        Assert.Equal((200, 1), (content.Position.Y, view.Position.Y));
    }

    [Fact]
    public void Controls_tell_what_the_player_does_and_not_what_code_does()
    {
        var toggle = new Toggle { OnMark = new SceneObject(), Changed = on => log.Add($"toggle {on}") };
        var slider = new Slider { Min = 0, Max = 10, Whole = true, Changed = value => log.Add($"slider {value}") };
        var size = new Vector2(100, 100);
        screen.Children.Add(new SceneObject { Size = size, Components = { new Image(), toggle } });
        screen.Children.Add(new SceneObject { Size = size, Position = new(200, 0, 0), Components = { new Image(), slider } });
        // Set by code, the toggle and the slider must stay silent; 42 is cut to the maximum of 10.
        toggle.IsOn = true;
        slider.Value = 42;
        Assert.Equal(10, slider.Value);
        Assert.Empty(log);
        Tap();
        Assert.False(toggle.OnMark.Active);
        // The slider spans 150 to 250 from the middle. A tap at 179 is 29 hundredths along, which
        // gives 2.9 and, as only whole values are allowed, 3.
        Tap(new(200 - 21, 0));
        toggle.Interactable = false;
        Tap();
        Assert.Equal(["toggle False", "slider 3"], log);
    }

    [Fact]
    public void A_text_field_takes_what_is_typed_until_it_is_left()
    {
        var field = new TextField
        {
            Text = new Text(), Hint = new SceneObject(), Limit = 4, Accepts = char.IsDigit, Changed = log.Add, Done = text => log.Add("done " + text),
        };
        screen.Children.Add(new SceneObject { Size = new(300, 80), Components = { new Image(), field } });
        // Typed before the field was tapped, so the 9 must be lost.
        host.Input.Type("9");
        Tap();
        // The letter is refused, leaving 123. Left puts the caret before the 3, Backspace takes
        // the 2, and of 4567 only 4 and 5 fit within the limit of four, which makes 1453.
        host.Input.Type("12a3");
        host.Input.Type(EditKey.Left);
        host.Input.Type(EditKey.Backspace);
        host.Input.Type("4567");
        Step();
        Assert.Equal("1453", field.Value);
        Assert.False(field.Hint!.Active);
        Tap(new(0, 300));
        Assert.Equal("done 1453", log[^1]);
        host.Input.Type("8");
        Step();
        Assert.Equal(("1453", "1453"), (field.Value, field.Text.Value));
    }

    [Fact]
    public void A_drop_down_opens_over_everything_and_closes_with_a_choice()
    {
        var drop = new DropDown
        {
            Caption = new Text(), Row = text => new SceneObject(text) { Size = new(200, 50), Components = { new Image() } },
            Changed = index => log.Add($"chose {index}"),
        };
        screen.Children.Add(new SceneObject { Size = new(200, 50), Components = { new Image(), drop } });
        // This button is added after the drop-down and lies where its second row will open, so it
        // would catch the taps if the open list were not above it.
        screen.Children.Add(new SceneObject
        {
            Size = new(1000, 50), Position = new(0, -100, 0), Components = { new Image(), new Button { Click = () => log.Add("behind") } },
        });
        drop.SetOptions(["a", "b", "c"]);
        Tap();
        Assert.True(drop.IsOpen);
        Step();
        Tap(new(0, -100));
        Assert.Equal((1, "b", false), (drop.Index, drop.Caption.Value, drop.IsOpen));
        Tap();
        Step();
        // Beside the rows, which reach 100 to each side, but on the button behind. The tap may
        // only close the list, without a choice or a click.
        Tap(new(400, -100));
        Assert.False(drop.IsOpen);
        Assert.Equal(["chose 1"], log);
    }
}
