/// <summary>The answer to one hit.</summary>
public struct PopedResult(PopResult popResult, bool obstruct = false)
{
    public PopResult popResult = popResult;

    /// <summary>A line that travels over the board ends at this cell.</summary>
    public bool Obstruct = obstruct;
}
