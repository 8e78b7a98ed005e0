/// <summary>What opens at a level of its own: the boosters before a level, the items during one, and two features.</summary>
public enum OpenLevelType
{
    start = -1,
    preBooster1,
    preBooster2,
    preBooster3,
    battleItem1,
    battleItem2,
    battleItem3,
    SignBonus,
    RushLevel,
    end,
}
