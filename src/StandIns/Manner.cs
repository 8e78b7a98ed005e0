namespace StandIns;

/// <summary>How a stand-in takes what it is asked.</summary>
public enum Manner
{
    Answers,
    Fails,
    Silent,
}
