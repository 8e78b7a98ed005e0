namespace Content;

/// <summary>One word of the command line: <c>content NAME ARGUMENTS</c>.</summary>
public interface ICommand
{
    string Name { get; }

    /// <summary>One line for the list of commands.</summary>
    string Help { get; }

    /// <returns>The exit code of the process.</returns>
    int Run(string[] arguments);
}
