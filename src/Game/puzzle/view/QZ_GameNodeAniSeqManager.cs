/// <summary>
/// Tells the motions of a node's view apart by kind, so that a drop or a swap can stop those that it would fight with.
/// </summary>
public sealed class QZ_GameNodeAniSeqManager
{
    public enum SeqAniType
    {
        /// <summary>The bounce at landing.</summary>
        Dither = 0,

        /// <summary>The push from a pop beside it.</summary>
        Blast = 1,
        Hint = 2,
        Wind = 3,
        Count = 4,
    }

    private static readonly SeqAniType[] KillInSwitch = [SeqAniType.Dither, SeqAniType.Hint];
    private static readonly SeqAniType[] KillInDrop = [SeqAniType.Dither, SeqAniType.Hint, SeqAniType.Blast, SeqAniType.Wind];

    /// <summary>A new, empty sequence. Fill it in the same call.</summary>
    public Sequence GetAnimationSequence(QZ_GameNerraNode node, SeqAniType type) =>
        node.Sequences[(int)type] = Host.Current.Tweens.Sequence().LinkTo(node.Object);

    /// <summary>Plays a sequence of the node once more.</summary>
    public void Replay(QZ_GameNerraNode node, SeqAniType type, Sequence sequence)
    {
        node.Sequences[(int)type] = sequence;
        sequence.Replay();
    }

    /// <summary>Returns how many it stopped.</summary>
    public int KillSeq(QZ_GameNerraNode node, SeqAniType type, bool complete)
    {
        if (!IsPlayingTween(node, type))
            return 0;
        ref var sequence = ref node.Sequences[(int)type];
        if (complete)
            sequence!.Finish();
        else
            sequence!.Stop();
        sequence = null;
        return 1;
    }

    public int KillSeqInSwitch(QZ_GameNerraNode node) => KillAll(node, KillInSwitch);

    public int KillSeqInDrop(QZ_GameNerraNode node) => KillAll(node, KillInDrop);

    public int KillAllSeqControled(QZ_GameNerraNode node) => KillAll(node, KillInDrop);

    public bool IsPlayingTween(QZ_GameNerraNode node, SeqAniType type) => node.Sequences[(int)type] is { IsDone: false };

    private int KillAll(QZ_GameNerraNode node, SeqAniType[] types)
    {
        var count = 0;
        foreach (var type in types)
            count += KillSeq(node, type, false);
        return count;
    }
}
