/// <summary>Chooses the sprite of a prize from the table, so that it holds for any rows: the larger the amount, the larger the heap.</summary>
public static class WheelPrizes
{
    private static readonly LanguageSprite[] cashHeaps = [LanguageSprite.spinDollar1, LanguageSprite.spinDollar2, LanguageSprite.spinDollar3];

    /// <summary>Cash comes in the player's currency.</summary>
    public static Sprite? SpriteOf(VZ_GameDataTurnTable row, TurnableData wheel)
    {
        if (row.IsCash)
            return TranslateManager.Instance.TranslateItem($"{cashHeaps[HeapOf(row, wheel.GetDollarRewards())]}");
        if (!row.IsCoins)
            return VZ_GameItemManager.Instance.GetItemSprite(row.Reward);
        return HeapOf(row, wheel.GetCoinRewards()) switch
        {
            0 => Kit.Art("prize-coins-1"),
            1 => Kit.Art("prize-coins-2"),
            _ => Kit.Art("prize-coins-3"),
        };
    }

    /// <summary>2 for the largest amount of its kind, 1 for the next, 0 for all others.</summary>
    private static int HeapOf(VZ_GameDataTurnTable row, IEnumerable<VZ_GameDataTurnTable> kind) =>
        Math.Max(0, 2 - kind.Select(static other => other.Number).Distinct().Count(number => number > row.Number));
}
