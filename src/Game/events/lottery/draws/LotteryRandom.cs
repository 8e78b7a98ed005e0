/// <summary>How the lottery uses the host's random source.</summary>
public static class LotteryRandom
{
    /// <summary>Seeds it with the low 32 bits of the time.</summary>
    public static void Reseed() => Host.Current.Random.Reseed(unchecked((int)UnbiasedTime.Instance.UtcNow.ToFileTimeUtc()));

    /// <summary>A random index, each as likely as its weight. When all weights are 0, or the roll is their very sum, it is the last.</summary>
    /// <param name="roll">The random number behind the pick, from 0 to the sum of the weights.</param>
    public static int Pick(IReadOnlyList<int> weights, out float roll)
    {
        var left = roll = Host.Current.Random.Range(0f, weights.Sum());
        for (var i = 0; i < weights.Count; i++)
        {
            left -= weights[i];
            if (left < 0)
                return i;
        }
        return weights.Count - 1;
    }
}
