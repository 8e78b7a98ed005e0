/// <summary>What a puzzle routine yields to pause for a time on the puzzle clock. It yields null to go on at the next update.</summary>
public readonly struct DrumoWaitForSeconds(float interval)
{
    public readonly float seconds = interval;
}
