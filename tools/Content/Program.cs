/*
 * Runs the command named by the first argument with the remaining ones and returns its exit code.
 * Without a known name it lists the commands on the error output and returns 2.
 */
using System.Globalization;
using Content;

// Set before any command runs, and as the default for new threads too, so numbers are read and
// written alike on every system.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

ICommand[] commands =
[
    new CheckCommand(),
    new PackCommand(),
    new PublishCommand(),
    new IconCommand(),
    new LicencesCommand(),
    new ShowCommand(),
    new ViewsCommand(),
    new PlayCommand(),
    new RateCommand(),
    new MonkeyCommand(),
    new DaysCommand(),
    new SavesCommand(),
    new DumpCommand(),
];

var command = commands.FirstOrDefault(c => c.Name == args.FirstOrDefault());
if (command is not null)
    return command.Run(args[1..]);

Console.Error.WriteLine("usage: content COMMAND [ARGUMENTS]");
foreach (var known in commands)
    Console.Error.WriteLine($"  {known.Name,-10} {known.Help}");
return 2;
