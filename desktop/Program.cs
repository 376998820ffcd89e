using Brondelix.Desktop;

try
{
    var options = new Options(args);
    App.Arguments = args;
    using var game = new Player(options);
    game.Run();
    if (App.LastWords is null) return 0;
    Console.Error.WriteLine(App.LastWords);
    return 1;
}
catch (Exception error) when (error is ArgumentException or PlatformNotSupportedException)
{
    Console.Error.WriteLine(error.Message);
    if (OperatingSystem.IsWindows()) Window.Say(error.Message);         // there the other line may never be seen
    return 1;
}
