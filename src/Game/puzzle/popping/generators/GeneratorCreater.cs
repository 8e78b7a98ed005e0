/*
 * Turns the drop set configuration of a level into a tree of generators. The public Create starts
 * with an empty list of enclosing sets, and the private one builds a group and calls itself for
 * each entry that refers to another set. Nodes and collectables become leaves, and the owner is
 * handed down because collectables need it.
 */
using System.Collections.Immutable;
using Quarvel.LevelData;

public static class GeneratorCreater
{
    /// <summary>Builds the tree of a drop set. Unknown sets and kinds are left out, and so is a set inside itself.</summary>
    public static QZ_IGenerator? Create(DropSetConfig config, QZ_NerraBlockNodeGenerator owner, DropSet dropSet) =>
        Create(config, owner, dropSet, []);

    private static QZ_GroupGenerator? Create(
        DropSetConfig? config, QZ_NerraBlockNodeGenerator owner, DropSet dropSet, ImmutableList<DropSetConfig> around)
    {
        // The list holds only the sets around this one. If A names B twice, both are built; if B
        // names A, that inner A gives null and the recursion ends.
        if (config == null || around.Contains(config))
            return null;
        QZ_GroupGenerator? group = config.DropType switch
        {
            DropSetBaseType.Probability => new QZ_ProbalityGenerator(),
            DropSetBaseType.Sequence => new QZ_SequenceGenerator(),
            _ => null,
        };
        if (group == null)
            return null;

        foreach (var entry in config.DropList)
        {
            QZ_IGenerator? child = entry.Type switch
            {
                DropSetSubType.Group => Create(dropSet.GetDropConfig(entry.GroupID), owner, dropSet, around.Add(config)),
                DropSetSubType.Node => new QZ_ConcreteGenerator(entry.ProbilityData),
                DropSetSubType.DropCollect => new QZ_DropCollectGenerator(owner, entry.DropCollectConfig, entry.DropCollectConfig.ID),
                _ => null,
            };
            // A child that could not be built is never added, so it takes no share of the group's
            // weight.
            if (child != null)
                group.Add(child);
        }
        return group;
    }
}
