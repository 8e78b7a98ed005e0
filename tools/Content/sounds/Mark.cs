namespace Content.Sounds;

/// <summary>A word of a line and how far it reaches: "." rests, "-" holds on, "!" is louder, "?" softer.</summary>
public readonly record struct Mark(int From, int To, string Names, double Force)
{
    public static IEnumerable<Mark> Read(string[] words)
    {
        for (var from = 0; from < words.Length; from++)
        {
            if (words[from] is "." or "-")
                continue;
            var to = from + 1;
            while (to < words.Length && words[to] == "-")
                to++;
            yield return new Mark(from, to, words[from].TrimEnd('!', '?'), words[from][^1] switch { '!' => 1.3, '?' => 0.6, _ => 1 });
        }
    }
}
