/*
 * Runs the loopback server until the process is asked to end, and turns a StartException into a
 * message and exit code 1.
 */
using System.CommandLine;
using Engine;
using Server;

var port = new Option<int>("--port") { Description = "the port on this machine; 0 for any", DefaultValueFactory = static _ => 8443 };
port.Validators.Add(static result =>
{
    // As an int, 70000 would pass, so the text must also parse as a ushort. Without the option
    // there is no token, and 8443 stands.
    if (result.Tokens is [var typed] && !ushort.TryParse(typed.Value, out _))
        result.AddError("--port is a number from 0 to 65535.");
});
var data = new Option<string>("--data")
{
    Description = "the folder for what the server keeps",
    DefaultValueFactory = static _ => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "FairgroundBlast-Server"),
};
var command = new RootCommand("Stands in for all servers of the game, so that several windows can share them: ./play --server ADDRESS") { port, data };
command.SetAction(options =>
{
    try
    {
        using var server = new LoopbackServer(options.GetRequiredValue(data), options.GetValue(port), Console.WriteLine);
        // The constructor returns only once the server listens, so with --port 0 this shows the
        // port really taken.
        Console.WriteLine(server.Address);
        server.WaitForEnd();
        return 0;
    }
    catch (StartException exception)
    {
        Console.Error.WriteLine(exception.Message);
        return 1;
    }
});
return command.Parse(args).Invoke();
