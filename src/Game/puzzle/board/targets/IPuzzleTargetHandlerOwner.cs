public interface IPuzzleTargetHandlerOwner
{
    /// <summary>Whether what happens on that cell counts here.</summary>
    bool ResponseFor(QZ_NerraBlockInstance block);
}
