/// <summary>Where the pointer has lately been. A mouse seldom moves in the very frame of its release, so a flick is measured over a short time.</summary>
public sealed class PointerTrail
{
    private const float Window = 0.1f;

    private readonly List<(double Time, Vector2 Place)> places = [];

    public void Begin(Vector2 place)
    {
        places.Clear();
        places.Add((double.NegativeInfinity, place));
    }

    public void Add(Vector2 place)
    {
        places.Add((Host.Current.Clock.Exact, place));
        Forget();
    }

    /// <summary>The way of the last tenth of a second to this place, scaled to one frame.</summary>
    public Vector2 LastOffset(Vector2 place)
    {
        Forget();
        return (place - places[0].Place) * Time.Delta / Window;
    }

    /// <summary>Keeps the place at which the pointer stood when the window began, and all later ones.</summary>
    private void Forget()
    {
        while (places.Count > 1 && places[1].Time <= Host.Current.Clock.Exact - Window)
            places.RemoveAt(0);
    }
}
