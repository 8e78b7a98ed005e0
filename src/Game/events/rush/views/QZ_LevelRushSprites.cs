/// <summary>The sprites of the rungs. An index outside its list gives none.</summary>
public sealed class QZ_LevelRushSprites
{
    /// <summary>The boosters in a row, by the icon index of the table.</summary>
    public Sprite?[] sprites { get; } = [Kit.Art("rush-reward-1"), Kit.Art("rush-reward-2"), Kit.Art("rush-reward-3")];

    /// <summary>The medals, by rush level - 1.</summary>
    public Sprite?[] titleSprites { get; } =
        [Kit.Art("rush-title-1"), Kit.Art("rush-title-2"), Kit.Art("rush-title-3"), Kit.Art("rush-title-4"), Kit.Art("rush-title-5")];

    /// <summary>The buckets of boosters, by rush level - 1.</summary>
    public Sprite?[] levelSprites { get; } =
        [Kit.Art("rush-level-1"), Kit.Art("rush-level-2"), Kit.Art("rush-level-3"), Kit.Art("rush-level-4"), Kit.Art("rush-level-5")];

    public Sprite? GetSprite(int index) => sprites.ElementAtOrDefault(index);

    public Sprite? GetTitleSprite(int index) => titleSprites.ElementAtOrDefault(index);

    public Sprite? GetLevelSprite(int index) => levelSprites.ElementAtOrDefault(index);
}
