public static class RandomUtility
{
    public static int RollInt(IRandomGenerator generator, int start, int end)
    {
        // The draw comes first, so that an empty range moves the sequence on as well.
        var roll = generator.NextInt();
        return start >= end ? start : start + roll % (end - start);
    }
}
